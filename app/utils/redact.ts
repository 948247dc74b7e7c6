const secretName = /authorization|token|password|e-?mail|phone|mobile|^(code|otp|waNumber)$/i;

// The value after the name: a quoted text (maybe escaped, maybe cut off), a record, or a word.
const value = String.raw`\\"(?:(?!\\").)*(?:\\")?|"(?:\\.|[^"\\])*"?|'[^']*'?|\{[^{}]*\}?|(?:bearer\s+)?[^\s"'&,;}]+`;
const secretInText = new RegExp(
  String.raw`((?:authorization|token|password|e-?mail|phone|mobile|waNumber|\bcode|\botp)\\?["']?\s*[=:]\s*)(?:${value})` +
    String.raw`|(\bbearer(?:\s|%20)+)[^\s"'&,;}]+`,
  'gi'
);

/** Not "com.vemora.app@6.0.0", the name of a release. */
const emailAddress = /[\w.+-]{1,64}(?:@|%40)[\w-]+(?:\.[\w-]+)*\.[a-z]{2,}\b/gi;

function cleanText(text: string) {
  const cleaned = text.replace(secretInText, '$1$2***');
  // The pattern is slow, and a stack trace has thousands of lines.
  return /@|%40/.test(cleaned) ? cleaned.replace(emailAddress, '***') : cleaned;
}

/** A copy of a report without tokens, passwords, codes, e-mail addresses and phone numbers. */
export function redact<T>(value: T): T;
export function redact(value: unknown): unknown {
  if (typeof value === 'string') return cleanText(value);
  if (Array.isArray(value)) return value.map((item) => redact(item));
  if (typeof value !== 'object' || value === null) return value;
  if (Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      secretName.test(name) ? '***' : redact(member),
    ])
  );
}
