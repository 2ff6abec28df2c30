/*
 * A small pill-shaped button that shows a count and a chevron for open or closed. It holds no
 * state: the parent passes open, and changes it when onPress is called.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconChevronDownSmall, IconChevronUpSmall } from '@components/icons/ChevronIcons';
import { TextBold } from '@components/kit/text';
import { FontSize, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

interface ToggleHeaderProps {
  count: number;
  /**
   * Decides the chevron and is also told to screen readers through aria-expanded.
   */
  open: boolean;
  onPress: () => void;
}

const HEIGHT = 20;
/**
 * Adds 12 above and below the 20 high pill, so that 44 points react to a touch while the layout
 * stays as it is.
 */
const largerTouchArea = { top: 12, bottom: 12, left: 12, right: 12 };

/** Says how many transactions an entry holds, and opens and closes them. */
export function ToggleHeader({ count, open, onPress }: ToggleHeaderProps) {
  const { t } = useTranslation();
  return (
    <UiTouchable aria-expanded={open} hitSlop={largerTouchArea} onPress={onPress} style={styles.pill}>
      <TextBold size={FontSize.S10} color={Colors.white} style={styles.label}>
        {t('app.lastupdates.transaction-amount', { value: count })}
      </TextBold>
      {open ? <IconChevronUpSmall /> : <IconChevronDownSmall />}
    </UiTouchable>
  );
}

/**
 * Half the height as radius makes the ends round, and alignSelf keeps the pill as narrow as its
 * content.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    paddingHorizontal: Spacing.S8,
    backgroundColor: Colors.primary,
  },
  label: { marginRight: Spacing.S4 },
});
