import type { TextKey } from '@core/language/translation';

/** One impact figure over five spans. Emissions are in tonnes of CO2. */
export interface ImpactOverPeriod {
  oneMonth: number;
  threeMonth: number;
  oneYear: number;
  total: number;
  estimation: number;
}

export interface CustomerImpact {
  impactValue: number;
  totalEmission: ImpactOverPeriod;
  totalEnergy: ImpactOverPeriod;
  recommendedImpactProducts: unknown[];
  pastImpactProducts: unknown[];
  ownImpactProducts: unknown[];
}

/** One sustainable development goal of the United Nations. */
export interface Sdg {
  number: number;
  name: string;
  /** How many holdings name the goal. */
  count?: number;
}

/** One holding that may serve sustainable development goals. */
export interface SdgAllocation {
  allocationShare: number;
  marketValue?: number;
  sustainableDevelopmentGoals: Sdg[];
}

export interface SdgHoldings {
  allocations: SdgAllocation[];
}

export const EmptyImpactOverPeriod: ImpactOverPeriod = {
  oneMonth: 0,
  threeMonth: 0,
  oneYear: 0,
  total: 0,
  estimation: 0,
};

export const EmptyImpactResponse: CustomerImpact = {
  impactValue: 0,
  totalEmission: EmptyImpactOverPeriod,
  totalEnergy: EmptyImpactOverPeriod,
  recommendedImpactProducts: [],
  pastImpactProducts: [],
  ownImpactProducts: [],
};

/** The goals that the holdings serve, each once, with the number of holdings that name it. */
export function getSdgs(holdings: readonly SdgAllocation[]): Sdg[] {
  const goals = holdings.flatMap((holding) => holding.sustainableDevelopmentGoals);
  const countOfName = new Map<string, number>();
  const firstOfNumber = new Map<number, Sdg>();
  for (const goal of goals) {
    countOfName.set(goal.name, (countOfName.get(goal.name) ?? 0) + 1);
    if (!firstOfNumber.has(goal.number)) firstOfNumber.set(goal.number, goal);
  }
  return [...firstOfNumber.values()].map((goal) => ({ ...goal, count: countOfName.get(goal.name) }));
}

const projectStateKeys: Readonly<Record<string, TextKey | undefined>> = {
  Funding: 'impact.projectState.funding',
  Building: 'impact.projectState.building',
  Producing: 'impact.projectState.producing',
  Sold: 'impact.projectState.sold',
};

export const translateProjectState = (state: string) => projectStateKeys[state];
