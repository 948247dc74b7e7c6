import { startActivityAsync } from 'expo-intent-launcher';

const NEW_TASK = 0x10000000;

/**
 * Opens the app for a web page's "intent://" link on Android. Only its address is used: with the
 * rest of the link a page could start any part of any app. Throws if no app matches.
 */
export async function openIntent(address: string) {
  const [, target, scheme] = /^intent:(.*?)#Intent;(?:.*;)?scheme=([^;]+)/i.exec(address) ?? [];
  if (!scheme) throw new Error('An intent without a scheme');
  await startActivityAsync('android.intent.action.VIEW', {
    data: `${scheme}:${target}`,
    category: 'android.intent.category.BROWSABLE',
    flags: NEW_TASK, // or the call would end only when the user comes back
  });
}
