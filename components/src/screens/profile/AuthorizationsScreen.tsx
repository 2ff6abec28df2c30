/*
 * Lists the customers found in appStore.customer.customerAuthorizations as a radio group and marks
 * the row of the customer shown now. Pressing a row passes its authorization to selectCustomer,
 * which starts the switch and moves to the portfolio without waiting for it. The component is an
 * observer, so the mark and the list follow the store.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Box } from '@components/kit/boxes';
import { ListItem } from '@components/kit/lists';
import { ScreenWithBlur } from '@components/kit/screens';
import { Spacing } from '@components/kit/tokens';
import { switchCustomer } from '@components/screens/customers/switchCustomer';
import type { Authorization } from '@core/backend/customer/customer';
import { ROUTE_PORTFOLIO } from '@core/constants/PortfolioRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

/** The switch begins first: the portfolio then shows from the start that other figures are on their way. */
function selectCustomer(authorization: Authorization) {
  // The promise is not awaited: both navigation calls below run while the switch may still be
  // under way.
  void switchCustomer(authorization);
  NavigationService.goBack();
  NavigationService.navigate(ROUTE_PORTFOLIO);
}

/** The customers for whom the signed-in person may act. */
export const AuthorizationsScreen = observer(function AuthorizationsScreen() {
  const { t } = useTranslation();
  // Both ids pass through Number before they are compared, so "42" and 42 count as the same
  // customer. A sole row is first and last at once, and gets both rounded ends and no divider.
  const { customerAuthorizations } = appStore.customer;
  return (
    <ScreenWithBlur>
      <Box style={{ margin: Spacing.S24, paddingHorizontal: Spacing.S16 }}>
        <View role="radiogroup" aria-label={t('profile.change-customer')}>
          {customerAuthorizations.map((authorization, index) => (
            <ListItem
              key={authorization.id}
              title={authorization.name}
              checkmark={Number(authorization.id) === Number(appStore.customerId)}
              noPadding
              topDivider={index > 0}
              bottomDivider={false}
              borderTopRadius={index === 0}
              borderBottomRadius={index === customerAuthorizations.length - 1}
              onPress={() => selectCustomer(authorization)}
            />
          ))}
        </View>
      </Box>
    </ScreenWithBlur>
  );
});
