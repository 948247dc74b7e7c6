import i18next, { type LanguageDetectorAsyncModule } from 'i18next';
import { useSyncExternalStore } from 'react';

import { storedLanguageKey } from '@/config/storageKeys';
import { defaultLanguage } from '@/services/country';
import { getAsyncStorage, setAsyncStorage } from '@/utils/storage';

import { type Language, resources, type TextKey } from './resources';

export type { Language, TextKey };

const isLanguage = (code: string | null | undefined): code is Language =>
  code === 'en' || code === 'id';

const storedLanguageDetector: LanguageDetectorAsyncModule = {
  type: 'languageDetector',
  async: true,
  callbackApi: true,
  detect(answer) {
    const settle = (stored: string | null) =>
      // A language that was set while the store was being read stays.
      answer(i18next.language || (isLanguage(stored) ? stored : defaultLanguage));
    getAsyncStorage(storedLanguageKey).then(settle, () => settle(null));
  },
  cacheUserLanguage(language) {
    // Not stored means only that the next start uses the language stored before.
    setAsyncStorage(storedLanguageKey, language).catch(() => {});
  },
};

void i18next.use(storedLanguageDetector).init({
  resources,
  fallbackLng: false,
  keySeparator: false,
  interpolation: { escapeValue: false },
});

function translationsInto(language: Language) {
  const lookUp = i18next.getFixedT(language);
  const found = new Map<TextKey, string>(); // a page asks for dozens, and each search is slow
  /** The text of a key; `values` fill its {{name}} placeholders. */
  function t(key: TextKey, values?: Record<string, string | number>) {
    if (values) return lookUp(key, { replace: values });
    const text = found.get(key) ?? lookUp(key);
    found.set(key, text);
    return text;
  }
  /** For a text from data, which may be a key or ready to show: "9:05 am" comes back as it is. */
  const translate = (text: string) =>
    /^[a-zA-Z]+:[A-Z0-9_]+$/.test(text) && i18next.exists(text, { lng: language })
      ? lookUp(text)
      : text;
  return { language, t, translate };
}
const translations = { en: translationsInto('en'), id: translationsInto('id') };

/**
 * For code outside of components: the texts in the language of this moment. A component that called
 * it would keep its old texts when the language changes.
 */
export const getTranslation = () =>
  translations[isLanguage(i18next.language) ? i18next.language : defaultLanguage];

function onLanguageChange(listener: () => void) {
  i18next.on('languageChanged', listener);
  return () => i18next.off('languageChanged', listener);
}

/** `t` for keys, `translate` for texts from data, and the interface language they follow. */
export const useTranslation = () => useSyncExternalStore(onLanguageChange, getTranslation);

/** Changes every shown text at once and is remembered for the next start. */
export const changeLanguage = (language: Language) => {
  void i18next.changeLanguage(language);
};

/**
 * Fills the {name} placeholders that translations leave to the screen. Unlike `replace` it takes
 * values as they are, "$&" included.
 */
export const fill = (text: string, values: Record<string, string | number>) =>
  text.replace(/\{(\w+)\}/g, (placeholder, name: string) => String(values[name] ?? placeholder));
