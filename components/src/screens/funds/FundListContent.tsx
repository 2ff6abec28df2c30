/*
 * Shows funds in groups by investment style, each group with a heading and a text where it has a
 * style. The grouping and its order are worked out by a plain function, which can be tested
 * without rendering.
 */
import { useTranslation } from 'react-i18next';
import { Fragment } from 'react';
import { TextDefault, Title3 } from '@components/kit/text';
import { investmentStyleLocalization } from '@components/kit/textHelpers';
import { Spacing } from '@components/kit/tokens';
import type { Fund } from '@core/backend/funds/fund';
import { groupBy } from '@core/helpers/groupBy';
import { FundCardSmall } from './FundCard';
import { FundGrid } from './FundGrid';
import { InvestmentStyles } from './investmentStyles';

/**
 * Letter case is ignored. A style that is not in the list gives undefined, and its heading then
 * stands without a description.
 */
const descriptionOf = (style: string) =>
  InvestmentStyles.find(({ name }) => name.toLowerCase() === style.toLowerCase())?.description;

/** By their style, compared by code units; funds without one come last. */
export function fundsByStyle(funds: readonly Fund[]): [style: string, funds: Fund[]][] {
  const groups = [...groupBy(funds, ({ investmentStyle }) => investmentStyle ?? '')];
  return groups.sort(([a], [b]) => {
    // The empty style goes last whichever side it is on: '' against 'arvo' gives 1, 'arvo' against
    // '' gives -1.
    if (!a || !b) return a ? -1 : 1;
    // Two groups never share a style, so equality needs no case of its own.
    return a < b ? -1 : 1;
  });
}

export function FundListContent({ funds }: { funds: readonly Fund[] }) {
  const { t } = useTranslation();
  return fundsByStyle(funds).map(([style, members]) => {
    const description = descriptionOf(style);
    return (
      <Fragment key={style}>
        {!!style && (
          <>
            <Title3 style={{ marginBottom: Spacing.S8 }}>{investmentStyleLocalization(style, t)}</Title3>
            <TextDefault style={{ marginBottom: Spacing.S32 }}>{description && t(description)}</TextDefault>
          </>
        )}
        <FundGrid>
          {members.map((fund) => (
            <FundCardSmall key={fund.ticker} fund={fund} />
          ))}
        </FundGrid>
      </Fragment>
    );
  });
}
