import { useSyncExternalStore } from 'react';

import { contentLanguage, onContentLanguageChange } from '@/models/http';

/** The content's language. Components render again when it changes. */
export const useContentLanguage = () =>
  useSyncExternalStore(onContentLanguageChange, contentLanguage);
