import branch from 'react-native-branch';

import type { ShareLink } from '@/models/records';

/** Makes a short link; null when the alias is taken, so that the link is there already. */
export async function createShortLink(link: ShareLink): Promise<string | null> {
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
