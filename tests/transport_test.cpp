// SSH, SFTP and SCP with the simulated modules.
