import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Has screen readers speak a text as soon as it shows: an error, or the answer to a press. The result belongs on what
 * shows it. iOS lacks such regions, so there the app speaks; without a text it is silent.
 */
export function useAnnouncement(text?: string, role: 'alert' | 'status' = 'alert') {
  useEffect(() => {
    if (Platform.OS !== 'ios' || !text) return;
    // After what is being read: the errors of a form come all at once.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
  // Android ignores the `aria-live` of a text.
  return { role, accessibilityLiveRegion: 'polite' } as const;
}
