export interface FeeEvent {
  date: string;
  fee: number;
  reason: string;
  reasonSwedish: string;
}

/** Fees in euros, percentages a year, as the back end sends them. */
export interface FeeReport {
  managementFee?: number;
  productTerValue?: number;
  totalFees?: number;
  totalFeesPercentage?: number;
  averageTerPercentage?: number;
  events?: FeeEvent[];
}
