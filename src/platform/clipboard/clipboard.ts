import { setStringAsync } from 'expo-clipboard';

/** Fails where the system refuses; the member must not be told that the text was copied then. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The text could not be copied');
}
