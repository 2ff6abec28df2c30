const stateOfPage = () => (document.visibilityState === 'visible' ? 'active' : 'background');

export const currentAppState = (): string => stateOfPage();

/** A page that is hidden is an app in the background. */
export function onAppStateChange(listener: (state: string) => void): () => void {
  const report = () => listener(stateOfPage());
  document.addEventListener('visibilitychange', report);
  return () => document.removeEventListener('visibilitychange', report);
}
