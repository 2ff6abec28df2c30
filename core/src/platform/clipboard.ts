import { setStringAsync } from 'expo-clipboard';

/** Puts a text, also an empty one, where the user can paste it from. Fails where the phone refuses. */
export async function copyText(text: string) {
  if (!(await setStringAsync(text))) throw new Error('The text was not copied.');
}
