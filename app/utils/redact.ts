const secretName = /authorization|token|password|e-?mail|phone|mobile|^(code|otp|waNumber)$/i;

// What follows the name: a text in quotes (escaped ones inside another JSON text, and the last one
// may be cut off), a record, or else a word.
const value = String.raw`\\"(?:(?!\\").)*(?:\\")?|"(?:\\.|[^"\\])*"?|'[^']*'?|\{[^{}]*\}?|(?:bearer\s+)?[^\s"'&,;}]+`;
const secretInText = new RegExp(
  String.raw`((?:authorization|token|password|e-?mail|phone|mobile|waNumber|\bcode|\botp)\\?["']?\s*[=:]\s*)(?:${value})` +
    String.raw`|(\bbearer(?:\s|%20)+)[^\s"'&,;}]+`,
  'gi'
);

/** "com.vemora.app@6.0.0" is none: it names the release. */
const emailAddress = /[\w.+-]{1,64}(?:@|%40)[\w-]+(?:\.[\w-]+)*\.[a-z]{2,}\b/gi;

function cleanText(text: string) {
  const cleaned = text.replace(secretInText, '$1$2***');
  // The search is slow in long texts, and a trace has thousands.
  return /@|%40/.test(cleaned) ? cleaned.replace(emailAddress, '***') : cleaned;
}

/** A copy of a report's texts, lists and plain records without tokens, passwords, codes, e-mail addresses and phone numbers. */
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
