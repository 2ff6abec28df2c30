/*
 * Provides canned benchmarks: two securities to choose from, a customer's benchmark portfolios and
 * an index series. The points are generated by indexSeries at each call, while the securities and
 * the customer's benchmarks are shared constants.
 */
import type { BenchmarkReply, BenchmarkSecurity, CustomerBenchmarks } from './benchmark';
import { indexSeries } from './cannedSeries';

export const cannedBenchmarkSecurities: BenchmarkSecurity[] = [
  { id: 'POHIND', name: 'Pohjolan osakkeet' },
  { id: 'KORIND', name: 'Euroalueen korot' },
];

/**
 * The same portfolio is both the customer-level benchmark and the only portfolio benchmark, so
 * code that merges the two meets a duplicate.
 */
export const cannedCustomerBenchmarks: CustomerBenchmarks = {
  customerIndex: { portfolioId: '3001' },
  portfolioIndexes: [{ portfolioId: '3001' }],
};

export const cannedBenchmarkPoints = () => indexSeries({ days: 1500, seed: 7, drift: 0.0002, swing: 0.008 });

export const cannedBenchmark = (): BenchmarkReply => ({
  indexSeries: cannedBenchmarkPoints(),
  indexData: { indexes: cannedBenchmarkSecurities },
});
