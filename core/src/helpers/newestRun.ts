/** Numbers the runs of one load: only the newest run may write what it brings. */
export function newestRun() {
  let newest = 0;
  return () => {
    const run = ++newest;
    return () => run === newest;
  };
}
