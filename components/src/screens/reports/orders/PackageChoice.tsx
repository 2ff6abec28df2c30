/*
 * Starts a new order, either from a ready package or from an empty selection that the customer
 * fills. Both ways put the package and a fresh order into the shared store and then navigate, and
 * the next steps go on from what the store holds.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { BoxCheck } from '@components/kit/optionBoxes';
import { Paragraph, TextBold, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import type { ReportType } from '@core/backend/reports/reportOrderOptions';
import { Colors } from '@core/constants/Colors';
import { reportOrderStore } from '@core/stores/reportOrderStore';
import { readyPackages, reportOrderNew } from './reportOrderNew';

export interface PackageChoiceProps {
  /** To the choice of single reports. */
  navigateNewReports: () => void;
  navigateDelivery: () => void;
}

/**
 * Replaces whatever order the store held, so the entries of an unfinished one are gone after a new
 * choice.
 */
function startOrder(
  reportPackage: NonNullable<typeof reportOrderStore.reportPackage>,
  selectedReports: readonly ReportType[],
) {
  Analytics.event('ReportOrders', 'Select report package', reportPackage);
  // One action for both fields: observers never see the new package together with the old order.
  runInAction(() => {
    reportOrderStore.reportPackage = reportPackage;
    // The list is copied, so that later changes to the order cannot reach the reports of the
    // package itself.
    reportOrderStore.reportOrder = { ...reportOrderNew(), selectedReports: [...selectedReports] };
  });
}

export const PackageChoice = observer(function PackageChoice({
  navigateNewReports,
  navigateDelivery,
}: PackageChoiceProps) {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('reportOrder.choose-order-reports')}</Title>
      <Paragraph>{t('reportOrder.choose-order-reports-text')}</Paragraph>
      <View role="radiogroup">
        {readyPackages.map((option) => (
          <BoxCheck
            key={option.value}
            option={option}
            backgroundColor="white"
            isSelected={reportOrderStore.reportPackage === option.value}
            onPress={() => {
              // The store has to be filled before the step opens: the delivery form takes its
              // default values from there once, when it mounts.
              startOrder(option.value, option.reports);
              navigateDelivery();
            }}
          />
        ))}
      </View>
      <UiTouchable
        onPress={() => {
          startOrder('Custom', []);
          navigateNewReports();
        }}
        style={{ paddingVertical: Spacing.S16 }}
      >
        <TextBold color={Colors.primary}>{t('reportOrder.choose-self-ordering-reports')}</TextBold>
      </UiTouchable>
    </>
  );
});
