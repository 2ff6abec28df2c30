/** Marks the form in which the app store keeps a portfolio. */
export const PortfolioVersion = '1';
