import { brandPortalCoverUrl, brandPortalSellerUrl } from '@/config/addresses';

/** Picture of a brand: its cover, or its logo when the cover is a video. */
export const getBrandImageDisplay = (cover: string, sellerImage: string) =>
  cover.split('.')[1] === 'mp4' ? brandPortalSellerUrl + sellerImage : brandPortalCoverUrl + cover;
