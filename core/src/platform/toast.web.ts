/**
 * Does nothing, so shared code can call it in a browser.
 */
export const showToast = () => undefined;
