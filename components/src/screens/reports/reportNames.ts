/*
 * Picks the Finnish or the Swedish text of a report row by the language in use. The functions for
 * single fields all go through inLanguage, where any language but Finnish gets the Swedish text.
 */
import type { Transaction, TransactionPortfolioRef } from '@core/backend/reports/transactionReport';
import { fiKey } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';

/** The back end sends names in both languages. In observers and computed values they follow the language. */
export const inLanguage = <Text>(finnish: Text, swedish: Text) =>
  appStore.currentLanguage === fiKey ? finnish : swedish;

/**
 * Both the portfolio of a transaction and a profit row itself fit this shape.
 */
type PortfolioNames = Pick<
  TransactionPortfolioRef,
  'portfolioNameForCustomer' | 'portfolioNameForCustomerSv'
>;

/**
 * Without a portfolio, or a name in the chosen language, the text is empty; the other language is
 * not tried.
 */
export const portfolioName = (portfolio?: PortfolioNames) =>
  inLanguage(portfolio?.portfolioNameForCustomer, portfolio?.portfolioNameForCustomerSv) ?? '';

export const securityName = (row: Pick<Transaction, 'securityNameFinnish' | 'securityNameSwedish'>): string =>
  inLanguage(row.securityNameFinnish, row.securityNameSwedish) ?? '';

export const transactionType = (
  row: Pick<Transaction, 'transactionTypeName' | 'transactionTypeNameSwedish'>,
): string => inLanguage(row.transactionTypeName, row.transactionTypeNameSwedish) ?? '';

export const reasonText = (row: Pick<Transaction, 'reason' | 'reasonSwedish'>): string =>
  inLanguage(row.reason, row.reasonSwedish) ?? '';
