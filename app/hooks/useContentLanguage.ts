import { useSyncExternalStore } from 'react';

import { contentLanguage, onContentLanguageChange } from '@/models/http';

/** The language of the content, for components: they are drawn anew when it changes. */
export const useContentLanguage = () =>
  useSyncExternalStore(onContentLanguageChange, contentLanguage);
