import type { AccountManager } from '@core/backend/customer/customer';
import type { PositionReply } from '@core/backend/reports/positionsReply';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';
import { withoutNulls } from '@core/http/lists';

/** Percentages are in percent units: 1.25 means 1.25 %. */
export interface FundPerformance {
  performanceYtd: number;
  performance1Y: number;
  performance3Y: number;
  performance5Y: number;
  performance10Y: number;
}

export interface FundFees {
  managementFee: number;
  performanceFee: number;
  subscriptionFee: number;
  redemptionFee: number;
}

export interface FundPositionReply extends PositionReply {
  financialInstrument: PositionReply['financialInstrument'] & { assetClassName?: string };
}

/**
 * A fund of the catalogue, as the back end sends it. Cash is handled as a fund too and has only the members
 * that are not optional.
 */
export interface Fund {
  /** The fund's id everywhere. */
  ticker: string;
  name: string;
  assetClassId: string;
  nameSv?: string;
  shortDescription?: string;
  shortDescriptionSv?: string;
  description?: string;
  descriptionSv?: string;
  /** The Finnish name of the style. */
  investmentStyle?: string;
  /** 1 to 7. */
  riskLevel?: number;
  imageUrl?: string;
  fundPerformanceHistorySummary?: FundPerformance;
  fundFeeInformation?: FundFees;
  fundSubscription?: string;
  isAvailableForSubscription?: boolean;
  fundRedemption?: string;
  isAvailableForRedemption?: boolean;
  marketValueTimeSeries?: TimeSeriesPoint[];
  assetClassDistribution?: { id: string; percentage: number }[];
  fundManagers?: AccountManager[];
  documentLinks?: { title: string; url: string }[];
  positionsData?: { positions: FundPositionReply[]; marketValue: { value: number } };
  holdingsDate?: string;
}

/** An empty body reads as an empty record, which is no fund. An asset class of unknown share is no part of the whole. */
export function toFund(reply: Fund): Fund {
  if (!reply.ticker) throw new Error('The reply is no fund');
  const fund = withoutNulls(reply);
  return {
    ...fund,
    positionsData: fund.positionsData && withoutNulls(fund.positionsData),
    assetClassDistribution: fund.assetClassDistribution?.filter(
      ({ percentage }) => typeof percentage === 'number',
    ),
  };
}
