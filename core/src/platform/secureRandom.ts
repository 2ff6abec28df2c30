import { getRandomValues, randomUUID } from 'expo-crypto';

/** Libraries take their random values from the global object, which a phone's engine does not offer by itself. */
export function installSecureRandom() {
  const source = { getRandomValues, randomUUID };
  Object.defineProperty(globalThis, 'crypto', { value: source, configurable: true });
}
