/** A browser has its own. */
export const installSecureRandom = () => undefined;
