/*
 * Puts a savings forecast into words and figures: a sentence on what is invested, the final
 * balance as a heading, and a row each for capital and profit. The age and the sums come in as
 * props, already worked out, while the sentence reads the planned investments and the language
 * from the stores itself. It is an observer for that reason, so a changed plan redraws it even
 * when the props stay as they were.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { Paragraph, TextBold, TextDefault, TextSmall } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { formatCurrency, formatCurrencyWithoutCents } from '@core/helpers/formatNumbers';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';

interface FinanceChartIntroProps {
  endAge: number;
  finalBalance: number;
  investedCapital: number;
  revenue: number;
}

/** What the planned sums could come to. */
export const FinanceChartIntro = ({
  endAge,
  finalBalance,
  investedCapital,
  revenue,
}: FinanceChartIntroProps) => {
  const { t } = useTranslation();
  return (
    <>
      <PlanSentence endAge={endAge} />
      <TextDefault type="h1" style={{ marginBottom: Spacing.S16 }}>
        {formatCurrencyWithoutCents(finalBalance)}
      </TextDefault>
      <TotalRow label={t('questions.proposal.capital-saved')} amount={investedCapital} isFirst />
      <TotalRow label={t('questions.proposal.expected-profit')} amount={revenue} />
    </>
  );
};

/** Each language puts the amounts elsewhere. */
const PlanSentence = observer(function PlanSentence({ endAge }: { endAge: number }) {
  const { t } = useTranslation();
  const { initialInvestment, monthlyInvestment } = questionStore;
  const isFinnish = appStore.currentLanguage === 'fi';
  const first = <TextBold key="first">{formatCurrency(initialInvestment)}</TextBold>;
  const monthly = <TextBold key="monthly">{formatCurrency(monthlyInvestment)}</TextBold>;

  // Gives the parts of the sentence in reading order, without spaces. With 1000 at first and 50 a
  // month, Finnish begins with the 1000, while other languages put a phrase before it. An initial
  // sum of zero is looked at first, so with both at zero the sentence still names a monthly
  // amount.
  const plan = () => {
    const eachMonth = [monthly, t('questions.proposal.month')];
    if (initialInvestment === 0) return [t('questions.proposal.by-invest'), ...eachMonth];
    if (monthlyInvestment === 0) {
      const once = t('questions.proposal.first-invest');
      return isFinnish ? [first, once] : [once, first];
    }
    if (isFinnish) return [first, t('questions.proposal.invest-part1'), ...eachMonth];
    return [
      t('questions.proposal.invest-part1sv'),
      first,
      t('questions.proposal.invest-part2sv'),
      ...eachMonth,
    ];
  };
  // Each part is followed by a space, which also sets the last one apart from the closing phrase.
  return (
    <Paragraph>
      {plan().flatMap((part) => [part, ' '])}
      {t('questions.proposal.tucked-away', { age: endAge })}
    </Paragraph>
  );
});

/**
 * Every row draws its own bottom border, so only the first needs one on top; neighbours would
 * otherwise have a double line.
 */
const TotalRow = ({ label, amount, isFirst }: { label: string; amount: number; isFirst?: boolean }) => (
  <FlexRow style={[styles.total, isFirst && SharedStyles.topBorder]}>
    <TextSmall>{label}</TextSmall>
    <TextBold>{formatCurrencyWithoutCents(amount)}</TextBold>
  </FlexRow>
);

const styles = StyleSheet.create({
  total: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Spacing.S10,
    ...SharedStyles.bottomBorder,
  },
});
