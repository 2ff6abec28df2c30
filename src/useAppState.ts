import { useEffect, useRef, useState } from 'react';
import { currentAppState, onAppStateChange } from '@core/platform/appState';

interface Listeners {
  onChange?: (state: string) => void;
  onForeground?: () => void;
  onBackground?: () => void;
}

/** Follows the app between foreground and background. */
export function useAppState(listeners: Listeners) {
  const [appState, setAppState] = useState(currentAppState);
  const held = useRef(appState);
  const latest = useRef(listeners);
  useEffect(() => {
    latest.current = listeners;
  });

  useEffect(
    () =>
      onAppStateChange((state) => {
        const { onChange, onForeground, onBackground } = latest.current;
        if (state === 'active') onForeground?.();
        // A phone goes through "inactive" on its way to the background: the leaving counts once.
        else if (held.current === 'active') onBackground?.();
        held.current = state;
        setAppState(state);
        onChange?.(state);
      }),
    [],
  );

  return { appState };
}
