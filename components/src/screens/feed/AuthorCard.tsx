/*
 * Shows the author's name in a muted style, or nothing at all when the name is absent or empty.
 */
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

export const AuthorCard = ({ author }: { author?: string }) =>
  author ? (
    <TextDefault
      type="t5"
      style={{ color: Colors.textDisabled, letterSpacing: 0.1, marginBottom: Spacing.S16 }}
    >
      {author}
    </TextDefault>
  ) : null;
