/*
 * Draws the top of a report box: the title and an optional subtitle on the left, up to two square
 * icon buttons on the right. The secondary action comes first, with a plus, then the primary one,
 * with an arrow. Each button needs both its action and showButtons, so a box can pass its actions
 * along and still hide them.
 */
import { StyleSheet, View } from 'react-native';
import { IconArrowRight } from '@components/icons/ArrowIcons';
import { IconPlus } from '@components/icons/MainIcons';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

/** What a button of a box says and does. */
export interface BoxAction {
  /**
   * Serves as the accessibility label only; the button itself shows just an icon.
   */
  title: string;
  onPress: () => void;
}

interface ReportBoxHeaderProps {
  title: string;
  /**
   * Required, but an empty text leaves its line out.
   */
  subtitle: string;
  showButtons?: boolean;
  primaryAction?: BoxAction;
  secondaryAction?: BoxAction;
}

export const ReportBoxHeader = ({
  title,
  subtitle,
  showButtons,
  primaryAction,
  secondaryAction,
}: ReportBoxHeaderProps) => (
  <FlexRow style={styles.header}>
    <View style={styles.titles}>
      <TextDefault type="h5" accessibilityRole="header">
        {title}
      </TextDefault>
      {subtitle !== '' && <TextDefault type="t2">{subtitle}</TextDefault>}
    </View>
    {showButtons && secondaryAction && (
      <UiTouchable
        accessibilityLabel={secondaryAction.title}
        onPress={secondaryAction.onPress}
        style={[styles.button, styles.outlined]}
      >
        <IconPlus color={Colors.text} />
      </UiTouchable>
    )}
    {showButtons && primaryAction && (
      <UiTouchable
        accessibilityLabel={primaryAction.title}
        onPress={primaryAction.onPress}
        style={[styles.button, styles.filled]}
      >
        <IconArrowRight color={Colors.white} />
      </UiTouchable>
    )}
  </FlexRow>
);

/**
 * The titles take all the width that the buttons leave: with both shown, that is the row less 2 ×
 * (40 + Spacing.S8). Because of flex-start, the buttons stay at the top when a long title wraps.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', marginBottom: Spacing.S24 },
  titles: { flex: 1 },
  button: {
    width: 40,
    height: 40,
    marginLeft: Spacing.S8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadius.default,
  },
  outlined: { borderWidth: 1, borderColor: Colors.text },
  filled: { backgroundColor: Colors.primary },
});
