/** The link service: makes share links, and tells which of them opened the app. */
import library from 'react-native-branch';

import type { ShareLink } from '@/models/records';

// Asked for as soon as this module loads: before that an iPhone drops the link that starts the app.
const branch = library;

/**
 * Makes a short link; null when the alias is taken, so that the link is there already. The service may
 * also answer without one.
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

/** What the service tells about an opening of the app. */
export interface AppOpening {
  /** The link's own data and the service's fields, side by side. Anybody can make a link. */
  params: Readonly<Record<string, unknown>>;
  isByLink: boolean;
}

/** Calls back for every opening of the app, the first listener also for its start; the result ends it. */
export const onAppOpening = (listener: (opening: AppOpening) => void) =>
  branch.subscribe(({ params, error }) => {
    if (params) listener({ params, isByLink: params['+clicked_branch_link'] === true && !error });
  });

/** Follows a link as if the user had pressed it outside the app. */
export const openLink = (url: string) => branch.openURL(url);
