/** Not always the computer with the browser. */
export const developmentHost = window.location.hostname;
