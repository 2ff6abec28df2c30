/*
 * Draws a bordered warning while appStore.isCustomerBlocked is true, and nothing otherwise. It
 * reads the flag without asking for a fresh one, and being an observer it comes and goes as the
 * flag changes.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconError } from '@components/icons/MainIcons';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { appStore } from '@core/stores/appStore';

/** Says that no order can be made while an earlier one is being handled. */
export const BlockedCustomerWarning = observer(function BlockedCustomerWarning({
  style,
}: {
  /**
   * Applied after the box's own style, so a caller can override, for example, the bottom margin.
   */
  style?: StyleProp<ViewStyle>;
}) {
  // Has to stay above the early return: hooks must run in the same order on every render, blocked
  // or not.
  const { t } = useTranslation();
  if (!appStore.isCustomerBlocked) return null;
  return (
    <FlexRow style={[styles.box, style]}>
      <IconError color={Colors.warning} style={{ marginRight: Spacing.S16 }} />
      <TextDefault type="t2" style={styles.text}>
        {t('invest.previous-in-progress')}
      </TextDefault>
    </FlexRow>
  );
});

const styles = StyleSheet.create({
  box: {
    padding: Spacing.S16,
    marginBottom: Spacing.S40,
    borderWidth: 1,
    borderColor: Colors.warning,
    borderRadius: BorderRadius.default,
  },
  text: { flex: 1 },
});
