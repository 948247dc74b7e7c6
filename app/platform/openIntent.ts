import { startActivityAsync } from 'expo-intent-launcher';

const NEW_TASK = 0x10000000;

/**
 * Opens the app that an outside page's "intent://" address is meant for, on Android. The page chooses
 * no more than the address: which part of which app takes it is for the system, among those that other
 * apps offer to web pages. Fails where none does.
 */
export async function openIntent(address: string) {
  const [, place, scheme] = /^intent:(.*?)#Intent;(?:.*;)?scheme=([^;]+)/i.exec(address) ?? [];
  if (!scheme) throw new Error('An intent without a scheme');
  await startActivityAsync('android.intent.action.VIEW', {
    data: `${scheme}:${place}`,
    category: 'android.intent.category.BROWSABLE',
    flags: NEW_TASK, // or it is over only when the user comes back
  });
}
