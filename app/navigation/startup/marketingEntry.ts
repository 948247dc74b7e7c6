import { contentLanguage, type ContentLanguage } from '@/models/http';
import { submitSentry } from '@/services/crashReports';
import { getRemoteValue, remoteConfigKeys } from '@/services/remoteConfig';

/** A campaign as it is written into the remote configuration, where any part may be missing. */
export interface MarketingEntry {
  id?: number | string;
  start_date?: string;
  end_date?: string;
  image_url?: string;
  title?: string;
  message?: string;
  button_title?: string;
  open_page?: boolean;
  page_key?: string;
  page_parameter?: string; // JSON
  form_url?: string;
}

/** The campaign for users of the present content language. */
export function fetchMarketingPopup(): MarketingEntry {
  const text = getRemoteValue(remoteConfigKeys.popup2);
  if (!text) return {};
  try {
    const entries = JSON.parse(text) as Partial<Record<ContentLanguage, object>>;
    const fields = Object.entries(entries[contentLanguage()] ?? {});
    // Objects are removed: React can't render them as text, and the app would crash at every start.
    return Object.fromEntries(fields.filter(([, value]) => typeof value !== 'object'));
  } catch (error) {
    submitSentry('@fetchMarketingPopup', error);
    return {};
  }
}
