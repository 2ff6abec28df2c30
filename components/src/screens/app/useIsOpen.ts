import { useEffect, useRef } from 'react';

/** False once the view is gone: whoever has left a form is not carried back by the answer to it. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
