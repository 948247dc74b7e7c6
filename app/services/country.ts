import axios from 'axios';

import { EnvConfig } from '@/config/env';
import { getDeviceRegion } from '@/platform/locale';

import { submitSentry } from './crashReports';

/** Content is written for two markets: Indonesia, and everyone else in English. */
export const getLanguage = (country = 'SG') => (country.toLowerCase() === 'id' ? 'id' : 'en');

export const deviceCountry = getDeviceRegion();
export const defaultLanguage = getLanguage(deviceCountry);

const LONGEST_WAIT = 5000; // ms; on the first start the first screen waits for this

/** The country of the device's IP address, from the free service. */
export async function getGeoJSCountry(): Promise<string | undefined> {
  try {
    const reply = await axios.get<{ country?: string } | null>(
      `${EnvConfig.GEOJS_URL}v1/ip/country.json`,
      { timeout: LONGEST_WAIT }
    );
    return reply.data?.country;
  } catch (error) {
    submitSentry('@getGeoJSCountry', error);
    return undefined;
  }
}

/** The same from the service that needs a key. */
export async function getGeoapifyCountry(): Promise<string | undefined> {
  try {
    const reply = await axios.get<{ country?: { iso_code?: string } } | null>(
      `${EnvConfig.GEOAPIFY_URL}v1/ipinfo`,
      { params: { apiKey: EnvConfig.GEOAPIFY_API_KEY }, timeout: LONGEST_WAIT }
    );
    return reply.data?.country?.iso_code;
  } catch (error) {
    submitSentry('@getGeoapifyCountry', error);
    return undefined;
  }
}

/** A country as pickers of phone numbers show it. */
export interface PhoneCountry {
  label: string;
  value: string;
  phone: string; // dial code with "+"
  flag: string;
}

/** Dial-code countries of the phone sign-in. */
export const phoneCountries = [
  { label: 'Indonesia', value: 'ID', phone: '+62', flag: '🇮🇩' },
  { label: 'Singapore', value: 'SG', phone: '+65', flag: '🇸🇬' },
  { label: 'Malaysia', value: 'MY', phone: '+60', flag: '🇲🇾' },
] as const satisfies readonly PhoneCountry[];

/** Splits a phone number into its country and the rest. */
export function getCountryFromPhoneNumber(number = '') {
  const digits = number.replace(/[+-]/g, '');
  const country = phoneCountries.find(({ phone }) => phone === `+${digits.slice(0, 2)}`);
  return { country, suffix: country ? digits.slice(2) : digits };
}
