/** Texts of the start, the update prompts and the maintenance screen. */
export const start = {
  languageChange: 'Svenska',
};
