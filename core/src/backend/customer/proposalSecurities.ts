import { sum } from '@core/helpers/numbers';
import { largestFirst } from '@core/helpers/order';
import { listOf } from '@core/http/lists';
import type { TextKey } from '@core/language/translation';

/** One security of a strategy, as the back end sends it. */
export interface Allocation {
  securityId: number | string;
  securityName?: string;
  name: string;
  nameSv: string;
  /** In percent of the portfolio. */
  allocationShare: number;
  /** "Equity", "Bond" or "Impact"; any other class belongs to no group. */
  securityClass: string;
  sustainableDevelopmentGoals: unknown[];
}

export interface ProposalSecurity {
  securityId: number | string;
  name: string;
  nameSv: string;
  allocation: Allocation;
  percentage: number;
  sustainableDevelopmentGoals: unknown[];
}

/** The securities of one asset class, in percent. */
export interface SecurityGroup {
  id: 'A' | 'B' | 'I';
  name: TextKey;
  percentage: number;
  /** What the customer's current strategy holds of the class. */
  currentPercentage: number;
  securities: ProposalSecurity[];
}

const groups: readonly {
  id: SecurityGroup['id'];
  securityClass: string;
  name: TextKey;
  impactName: TextKey;
}[] = [
  { id: 'A', securityClass: 'Equity', name: 'shares', impactName: 'questions.proposal.responsibleshares' },
  { id: 'B', securityClass: 'Bond', name: 'interest', impactName: 'questions.proposal.responsible-rates' },
  {
    id: 'I',
    securityClass: 'Impact',
    name: 'impactIntro.impaktifund.header',
    impactName: 'impactIntro.impaktifund.header',
  },
];

const ofClass = (allocations: readonly Allocation[], securityClass: string) =>
  allocations.filter((allocation) => allocation.securityClass === securityClass);

const shareOf = (allocations: readonly Allocation[]) => sum(allocations.map((each) => each.allocationShare));

export const allocationToSecurity = (allocation: Allocation): ProposalSecurity => ({
  securityId: allocation.securityId,
  name: allocation.securityName || allocation.name,
  nameSv: allocation.nameSv,
  allocation,
  percentage: allocation.allocationShare,
  sustainableDevelopmentGoals: allocation.sustainableDevelopmentGoals,
});

/** The groups that hold something, or held something in the current strategy. */
export function toAssetClassSecurities(
  allocations: readonly Allocation[],
  current: readonly Allocation[] | undefined,
): SecurityGroup[] {
  if (!current) throw new Error('The current strategy has no allocations.');
  const sorted = largestFirst(listOf(allocations), (allocation) => allocation.allocationShare);
  const hasImpact = shareOf(ofClass(sorted, 'Impact')) !== 0;
  return groups
    .map(({ id, securityClass, name, impactName }) => ({
      id,
      name: hasImpact ? impactName : name,
      percentage: shareOf(ofClass(sorted, securityClass)),
      currentPercentage: shareOf(ofClass(listOf(current), securityClass)),
      securities: ofClass(sorted, securityClass).map(allocationToSecurity),
    }))
    .filter(({ securities, currentPercentage }) => securities.length > 0 || currentPercentage !== 0);
}
