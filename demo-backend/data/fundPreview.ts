/*
 * Simulates an order on a customer's holdings and compares the risk before and after. The holdings
 * are copied with the ordered position added, scaled or removed, and the same volatility formula
 * is then run on both lists. Only the ordered position changes; nothing is booked against cash,
 * and the stored holdings stay untouched.
 */
import type { FundPropositionReply } from '@core/backend/funds/fundProposition';
import { positionsReply } from '@core/backend/reports/cannedPositions';
import type { AmountReply, PositionReply } from '@core/backend/reports/positionsReply';
import { MONEY } from '@core/constants/assetClasses';
import { sum } from '@core/helpers/numbers';
import { fundPosition, funds } from './funds';
import { securitiesOf } from './portfolios';

/**
 * An empty ticker stands for the money position. Only the exact text Sell counts as a sale,
 * anything else as a purchase.
 */
interface ProposedOrder {
  ticker: string;
  /** Euros. */
  value: number;
  orderType: string;
  sellEverything: boolean;
}

const valueOf = ({ marketValue }: PositionReply) => marketValue?.baseCurrency.value ?? 0;

/**
 * Quantity and both values scale together, so the price per unit stays the same.
 */
function times(position: PositionReply, factor: number): PositionReply {
  const scaled = (amount?: AmountReply) =>
    amount && { baseCurrency: { value: amount.baseCurrency.value * factor } };
  return {
    ...position,
    quantity: (position.quantity ?? 0) * factor,
    marketValue: scaled(position.marketValue),
    purchaseValue: scaled(position.purchaseValue),
  };
}

function positionsAfter(held: PositionReply[], { ticker, value, orderType, sellEverything }: ProposedOrder) {
  const tickerOf = ({ financialInstrument }: PositionReply) => financialInstrument.ticker;
  const wanted = ticker || MONEY;
  const isSale = orderType === 'Sell';
  const isHeld = held.some((each) => tickerOf(each) === wanted);
  // Buying a fund not yet held: one unit is scaled to the amount, so 500 euros at 125 a unit give
  // 4 units.
  if (!isHeld && !isSale && funds.some((fund) => fund.ticker === wanted)) {
    const unit = fundPosition(wanted, 1);
    return [...held, times(unit, value / valueOf(unit))];
  }
  const change = isSale ? -value : value;
  return held.flatMap((each) => {
    if (tickerOf(each) !== wanted) return [each];
    // Selling 500 of a position worth 2000 gives 0.75. Selling its whole value or more gives zero
    // or less, and the position is dropped.
    const factor = sellEverything && isSale ? 0 : 1 + change / valueOf(each);
    return factor > 0 ? [times(each, factor)] : [];
  });
}

/** How much the value of each class moves in a year. */
const volatilities: Readonly<Record<string, number>> = { A: 0.18, B: 0.04, C: 0, D: 0.09, I: 0.14 };
const HIGHEST_RISK = 7;
const RISK_STEP = 0.027;

/**
 * An average weighted by value: equal parts of A and B give 0.11. Classes missing from the table
 * count as 0, and an empty portfolio gives 0 instead of a division by zero.
 */
function volatilityOf(positions: PositionReply[]) {
  const total = sum(positions.map(valueOf));
  const weighted = positions.map(
    (each) => valueOf(each) * (volatilities[each.financialInstrument.assetClassId] ?? 0),
  );
  return total ? sum(weighted) / total : 0;
}

/**
 * Starts at 1 and rises by one for each full step: 0.11 / 0.027 is 4.07, so the risk is 5.
 */
const riskOf = (volatility: number) => Math.min(HIGHEST_RISK, 1 + Math.floor(volatility / RISK_STEP));

/** The portfolio as it would be after an order, and what that does to its risk. */
export function fundPreview(customerId: string, order: ProposedOrder): FundPropositionReply {
  const held = securitiesOf(customerId);
  const after = positionsAfter(held, order);
  const [actualVolatility, simulatedVolatility] = [volatilityOf(held), volatilityOf(after)];
  return {
    positions: positionsReply(after),
    actualVolatility,
    simulatedVolatility,
    actualRisk: riskOf(actualVolatility),
    simulatedRisk: riskOf(simulatedVolatility),
  };
}
