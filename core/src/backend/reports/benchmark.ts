/*
 * Describes benchmark data: a series of index points with its indexes, and the portfolios that
 * serve as benchmarks for a customer.
 */
import type { TimeSeriesPoint } from './yieldHistory';

export type BenchmarkPoint = TimeSeriesPoint;

export interface BenchmarkReply {
  indexSeries: BenchmarkPoint[];
  /**
   * The entries are unknown, so code that reads them must first check or cast them.
   */
  indexData: { indexes: unknown[] };
}

export interface BenchmarkSecurity {
  id: string;
  name: string;
}

export interface CustomerBenchmarks {
  /** Its portfolio is the customer-level benchmark. */
  customerIndex?: { portfolioId: string } | null;
  portfolioIndexes: { portfolioId: string }[];
}
