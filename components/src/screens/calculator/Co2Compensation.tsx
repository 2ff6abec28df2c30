/*
 * Shows an amount of carbon dioxide, given in kilos, with an icon and a caption.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconCo2 } from '@components/icons/MainIcons';
import { FlexRow } from '@components/kit/layout';
import { TextDefault, TextSmall } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { formatCo2Kilos } from '@core/helpers/formatImpact';

/**
 * Draws whatever it is given, 0 included. `CalculatorGraphContainer` decides whether there is
 * something to show, so another caller has to check that itself.
 */
export function Co2Compensation({ kilos }: { kilos: number }) {
  const { t } = useTranslation();
  return (
    <FlexRow style={styles.row}>
      <IconCo2 style={{ marginRight: Spacing.S8 }} />
      <View>
        <TextSmall>{t('app.calculator.co2-compensation')}</TextSmall>
        <TextDefault type="h5">{formatCo2Kilos(kilos)}</TextDefault>
      </View>
    </FlexRow>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center' } });
