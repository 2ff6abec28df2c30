/*
 * Makes two screens, one for withdrawing and one for investing, out of a single component and a
 * table of what differs between them. A press stores the chosen investment mode and then opens the
 * route for it. The steps that follow learn of the choice from the store, not from a route
 * parameter.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { useLayout } from '@components/kit/layout';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { BoxCheck } from '@components/kit/optionBoxes';
import { ScreenWithBlur } from '@components/kit/screens';
import { Paragraph, Title } from '@components/kit/text';
import { customerStep } from '@components/screens/app/customerStep';
import { getWithdrawalRouteContract, investStartRouteForContract } from '@core/navigation/flowStart';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';

/**
 * The managed and fund values end up in appStore.investmentMode. The value 'withdrawfund' is what
 * isFundSale compares with, so changing it here alone would send fund sales down the path of the
 * managed portfolio.
 */
const modes = {
  withdraw: {
    title: 'invest.choose-portfolio',
    question: 'invest.choose-either-portfolio',
    managed: 'withdraw',
    fund: 'withdrawfund',
    routeFor: getWithdrawalRouteContract,
  },
  invest: {
    title: 'invest.title',
    question: 'invest.desc-choose',
    managed: 'digi',
    fund: 'fund',
    routeFor: investStartRouteForContract,
  },
} as const;

/** Asks a customer with two kinds of contract which portfolio the money goes into or comes from. */
const SelectContractContent = observer(function SelectContractContent({
  mode,
}: {
  mode: keyof typeof modes;
}) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const { title, question, managed, fund, routeFor } = modes[mode];
  // Used for the option and for the description, so the two can't name the portfolio differently.
  const managedName = appStore.hasImpactStrategy ? t('impact-portfolio') : t('etf-portfolio');
  const options = [
    { value: managed, label: managedName },
    { value: fund, label: t('invest.fund-portfolio') },
  ];
  // The mode is set before navigating, because the withdrawal form picks its texts, header and
  // limit by it. When withdrawing, 'withdrawfund' calls the route function with true and
  // 'withdraw' with false.
  const choose = (investmentMode: string) => {
    appStore.investmentMode = investmentMode;
    NavigationService.navigate(routeFor(investmentMode === fund));
  };
  // No option is ever shown as selected, since a press moves on at once.
  return (
    <>
      <Title>{t(title)}</Title>
      <Paragraph>{`${t('invest.description', { name: managedName })} ${t(question)}`}</Paragraph>
      {options.map((option) => (
        <BoxCheck
          key={option.value}
          option={option}
          isSelected={false}
          onPress={choose}
          backgroundColor={isSmall ? 'background' : 'white'}
        />
      ))}
    </>
  );
});

/**
 * Called while the module loads and not during a render, so each screen stays one and the same
 * component type.
 */
const selectContractScreen = (mode: keyof typeof modes) =>
  customerStep(() => (
    <ScreenWithBlur>
      <PaddingHorizontal>
        <SelectContractContent mode={mode} />
      </PaddingHorizontal>
    </ScreenWithBlur>
  ));

export const SelectContractWithdrawScreen = selectContractScreen('withdraw');
export const SelectContractInvestScreen = selectContractScreen('invest');
