import { brandPortalCoverUrl, brandPortalSellerUrl } from '@/config/addresses';

export const hasVideoCover = (cover: string | null) => cover?.split('.')[1] === 'mp4';

/** Picture of a brand: its cover, or its logo when there is none or a video. */
export const getBrandImageDisplay = (cover: string | null, sellerImage: string) =>
  !cover || hasVideoCover(cover) ? brandPortalSellerUrl + sellerImage : brandPortalCoverUrl + cover;
