const secretName = /authorization|token|password|^(code|otp)$/i;
const secretInText =
  /(\bbearer(?:\s|%20)+|(?:authorization|token|password|\bcode|\botp)["']?\s*[=:]\s*["']?(?!bearer))[^\s"'&,;}]+/gi;

/** A copy of a report's texts, lists and plain records in which tokens, passwords and codes are blacked out. */
export function withoutSecrets<T>(value: T): T;
export function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string') return value.replace(secretInText, '$1***');
  if (Array.isArray(value)) return value.map((item) => withoutSecrets(item));
  if (typeof value !== 'object' || value === null) return value;
  if (Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      secretName.test(name) ? '***' : withoutSecrets(member),
    ])
  );
}
