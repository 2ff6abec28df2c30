import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** Whether anybody has looked at the screen yet: all tabs exist from the sign-in on. */
export function useWasInView() {
  const isInView = useIsFocused();
  const [wasInView, setWasInView] = useState(isInView);
  if (isInView && !wasInView) setWasInView(true);
  return wasInView;
}
