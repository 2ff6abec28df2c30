/*
 * Maps a portfolio type to its translation key and its Finnish description; what is not 'impact'
 * is treated as 'etf'.
 */
import type { TextKey } from '@core/language/translation';

export type PortfolioType = 'impact' | 'etf';

export const portfolioTypeName = (type: PortfolioType): TextKey =>
  type === 'impact' ? 'impact-portfolio' : 'etf-portfolio';

/** One line, in Finnish only. */
export const portfolioTypeDescription = (type: PortfolioType) =>
  type === 'impact' ? 'Tehokas päästöjä vähentävä salkku' : 'Tehokas ja hajautettu salkku';
