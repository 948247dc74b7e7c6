/** Creates share links, and tells which one opened the app. */
import library from 'react-native-branch';

import type { ShareLink } from '@/models/records';

// Used as soon as this module loads: otherwise an iPhone loses the link that started the app.
const branch = library;

/**
 * Creates a short link; null if the alias exists already, which means that the link does, too. The
 * service may also answer with nothing.
 */
export async function createShortLink(link: ShareLink): Promise<string | null | undefined> {
  try {
    const content = await branch.createBranchUniversalObject('canonicalIdentifier', {
      locallyIndex: true,
      title: link.title,
      contentImageUrl: link.image,
      contentDescription: link.description,
      contentMetadata: { customMetadata: { ...link.data } },
    });
    const { url } = await content.generateShortUrl(link.linkProperties, link.controlParams);
    return url;
  } catch (error) {
    const code = error instanceof Error && 'code' in error ? error.code : undefined;
    if (code === 'RNBranch::Error::DuplicateResourceError') return null;
    throw error;
  }
}

/** How the app was opened. */
export interface AppOpening {
  /**
   * The link's data and the service's fields. Anybody can create a link, so none of this can be
   * trusted.
   */
  params: Readonly<Record<string, unknown>>;
  isByLink: boolean;
}

/**
 * Calls back whenever the app is opened; the first listener also gets its start. The result removes
 * the listener.
 */
export const onAppOpening = (listener: (opening: AppOpening) => void) =>
  branch.subscribe(({ params, error }) => {
    if (params) listener({ params, isByLink: params['+clicked_branch_link'] === true && !error });
  });

/** Opens a link as if it was pressed outside the app. */
export const openLink = (url: string) => branch.openURL(url);
