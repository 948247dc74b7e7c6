/**
 * Replaces a provider's sign-in window. The local back end accepts "local:" and an e-mail address
 * as token.
 */
export function askForLocalAccount(provider: string) {
  const email = window.prompt(`${provider} account (e-mail address)`, 'farah@example.com');
  return email ? `local:${email}` : null;
}
