/*
 * Draws the framed strip of portfolio actions, which holds the withdrawal button. The flags in
 * appStore decide at two levels, first on the strip and then on the button, and as an observer the
 * strip follows them when they change.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { UiButton } from '@components/kit/buttons';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { getWithdrawalRoute, startWithdraw } from '@core/navigation/flowStart';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

/** What customers of the investing services can do with their portfolio. */
export const PortfolioActions = observer(function PortfolioActions({
  style,
}: {
  style?: StyleProp<ViewStyle>;
}) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // Either flag is enough for the strip. It has to stand below the hooks, which must run in the
  // same order on each render.
  if (!appStore.showPortfolioActions && !appStore.isConsultative) return null;

  // The route is asked for after startWithdraw has run, so that whatever the start sets is in
  // place by then.
  const withdraw = () => {
    Analytics.event('Payment', 'Withdrawal click');
    startWithdraw();
    navigate(getWithdrawalRoute());
  };
  return (
    <View style={[SharedStyles.bottomBorder, { paddingVertical: Spacing.S24 }, style]}>
      {appStore.showWithdrawAction && (
        <UiButton type="secondary" title={t('button.withdraw')} onPress={withdraw} />
      )}
    </View>
  );
});
