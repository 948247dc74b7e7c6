import type { Language } from '@/i18n';

/** Minutes as "1h 30m"; Indonesian hours are "j". */
export function writeDuration(time: number, language: Language) {
  const hour = language === 'id' ? 'j' : 'h';
  const hours = Math.floor(time / 60);
  const minutes = time % 60;
  if (time === 0) return `0${hour} 0m`;
  return [hours && `${hours}${hour}`, minutes && `${minutes}m`].filter(Boolean).join(' ');
}
