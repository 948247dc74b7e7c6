import { reportError } from '@/platform/crashReporter';

/** Reports a caught error under a tag that names function and step: "@usePhotoSelect.@resize". */
export const submitSentry = reportError;
