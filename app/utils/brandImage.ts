import { brandPortalCoverUrl, brandPortalSellerUrl } from '@/config/addresses';

export const hasVideoCover = (cover: string) => cover.split('.')[1] === 'mp4';

/** Picture of a brand: its cover, or its logo when the cover is a video. */
export const getBrandImageDisplay = (cover: string, sellerImage: string) =>
  hasVideoCover(cover) ? brandPortalSellerUrl + sellerImage : brandPortalCoverUrl + cover;
