/*
 * Reports what would be shared instead of opening a sheet.
 */
import type { openShareSheet as onPhones } from './systemShare';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const openShareSheet: typeof onPhones = async (message, url) =>
  tellLocalBackEnd('share-sheet', 'open', { message, url });
