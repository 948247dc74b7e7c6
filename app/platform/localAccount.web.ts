/** Stands in for a provider's sign-in window: the local back end takes "local:" and an address. */
export function askForLocalAccount(provider: string) {
  const email = window.prompt(`${provider} account (e-mail address)`, 'farah@example.com');
  return email ? `local:${email}` : null;
}
