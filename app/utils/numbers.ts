const oneDecimal = (value: number) => (Math.round(value * 10) / 10).toFixed(1);

/** 999, "1.5K", "12.3M" */
export function abbreviateNumber(count: number) {
  const text = String(count || 0); // some records lack theirs
  if (text.length < 4) return text;
  const thousands = Math.ceil((text.length - 3) / 3);
  return oneDecimal(count / 1000 ** thousands) + 'KMBT'.charAt(thousands - 1);
}

export const byteToMB = (bytes: number) => oneDecimal(bytes / 1_000_000);

/** Length of a video, given in milliseconds: "01:05", "1:02:05". */
export const secondToDuration = (milliseconds: number) => clock(milliseconds / 1000, 1);

/** Position in a playing video, given in seconds: "01:05", "01:02:05". */
export const formatVideoTime = (time: number) => clock(time, 2);

function clock(time: number, hourDigits: number) {
  const seconds = Math.floor(time) || 0; // NaN until the length is known
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  const shown = [minutes % 60, seconds % 60].map((part) => String(part).padStart(2, '0'));
  if (hours) shown.unshift(String(hours).padStart(hourDigits, '0'));
  return shown.join(':');
}

/** Random hexadecimal digits for ids that need not be secret. */
export const genRanHex = (length: number) =>
  Array.from({ length }, () => Math.floor(Math.random() * 16).toString(16)).join('');
