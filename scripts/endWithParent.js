// On a signal, the shell that npm puts between itself and a script may just die, and the script would stay behind.
// Loaded before everything else, as that may happen at once.
const parent = process.ppid;
const CHECK_MS = 500;

setInterval(() => {
  if (process.ppid !== parent) process.kill(process.pid, 'SIGTERM');
}, CHECK_MS).unref();
