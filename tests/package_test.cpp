// The package load: its description, and what it means for the modules.
