/*
 * Puts the explanation of the change figures behind a small icon. The paragraph on euros depends
 * on appStore.showEuroProfit, the same flag that lets MarketValueChangeRow show a sum, so text and
 * figures change together.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { IconInfo } from '@components/icons/MainIcons';
import { InfoButton } from '@components/kit/infoButton';
import { Paragraph } from '@components/kit/text';
import { Colors } from '@core/constants/Colors';
import { appStore } from '@core/stores/appStore';

/** How the change figures are worked out. */
export const MarketValueInfoButton = observer(function MarketValueInfoButton({
  style,
}: {
  style?: StyleProp<ViewStyle>;
}) {
  const { t } = useTranslation();
  return (
    <InfoButton infoElement={<IconInfo width={16} height={16} color={Colors.gray40} />} style={style}>
      {appStore.showEuroProfit && <Paragraph>{t('portfolio.profit-info')}</Paragraph>}
      <Paragraph>{t('portfolio.profit-info-2')}</Paragraph>
    </InfoButton>
  );
});
