/*
 * Places the further clarification content on a blurred screen, which also triggers its
 * notification.
 */
import { ScreenWithBlur } from '@components/kit/screens';
import { FurtherClarificationContent } from './FurtherClarificationContent';

export const FurtherClarificationScreen = () => (
  <ScreenWithBlur>
    <FurtherClarificationContent />
  </ScreenWithBlur>
);
