import { imagekitEndpoint } from '@/config/addresses';

/** The named transformations of the image CDN. */
export const namedTransformationOptions = {
  feedDisplayImage: 'n_feed_display_image', // as wide as the screen
  feedPublisherAvatar: 'n_feed_publisher_avatar',
  imageListThumbnail: 'n_image_list_thumbnail', // in a list, grid or card
  imageRowThumbnail: 'n_image_list_thumnnail', // beside texts or below them; the CDN spells it so
  feedDisplayNoCrop: 'n_feed_display_no_crop',
} as const;

type ImageTransformation =
  (typeof namedTransformationOptions)[keyof typeof namedTransformationOptions];

/** A picture by way of the image CDN, which resizes it; `steps` such as "bl-50,w-100" come on top. */
export const namedTransformation = (path: string, name: ImageTransformation, steps?: string) => ({
  uri: `${imagekitEndpoint}${path}?tr=${name}${steps ? `,${steps}` : ''}`,
});
