/*
 * Turns the reply to a proposed order into a portfolio with its risk figures, before and after the
 * order.
 */
import { type Portfolio, toPortfolio } from '@core/backend/reports/portfolio';
import type { PositionsReply } from '@core/backend/reports/positionsReply';

interface RiskFigures {
  simulatedRisk: number;
  simulatedVolatility: number;
  actualRisk: number;
  actualVolatility: number;
}

export interface FundPropositionReply extends RiskFigures {
  positions: PositionsReply;
}

/** The portfolio as it would be after a proposed fund order. */
export interface FundProposition extends RiskFigures {
  portfolio: Portfolio;
}

/**
 * Members are copied by name so that the raw positions stay out of the result, where the converted
 * portfolio takes their place.
 */
export const toFundProposition = (reply: FundPropositionReply): FundProposition => ({
  simulatedRisk: reply.simulatedRisk,
  simulatedVolatility: reply.simulatedVolatility,
  actualRisk: reply.actualRisk,
  actualVolatility: reply.actualVolatility,
  portfolio: toPortfolio(reply.positions),
});
