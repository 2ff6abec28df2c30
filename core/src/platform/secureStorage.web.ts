/** A browser has no encrypted store, so secure items live in memory only and end with the page. */
const items = new Map<string, string>();

export const secureStorage = {
  get: async (key: string): Promise<string | null> => items.get(key) ?? null,
  set: async (key: string, text: string): Promise<void> => void items.set(key, text),
  remove: async (key: string): Promise<void> => void items.delete(key),
};
