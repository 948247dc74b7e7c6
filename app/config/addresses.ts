import { platformName } from '@/platform/platformName';

import { EnvConfig } from './env';

export const environment = EnvConfig.ENV;
export const apiUrl = EnvConfig.API_URL;
export const csUrl = EnvConfig.CS_API_URL;
export const imagekitEndpoint = EnvConfig.IMAGEKIT_ENDPOINT;
export const pusherKey = EnvConfig.PUSHER_KEY;
/** Host and port of a local run; empty for the service's own. */
export const realtimeHost = EnvConfig.REALTIME_HOST;
export const mixpanelKey = EnvConfig.MIXPANEL_KEY;
export const sentryUrl = EnvConfig.PROJECT_SENTRY_URL;
export const agoraAppId = EnvConfig.AGORA_APP_ID;
export const googleApiKey = EnvConfig.GOOGLE_API_KEY;
export const googleClientIds = {
  webClientId: EnvConfig.GOOGLE_WEB_CLIENT_ID,
  iosClientId: EnvConfig.GOOGLE_IOS_CLIENT_ID,
  androidClientId: EnvConfig.GOOGLE_ANDROID_CLIENT_ID,
};
export const storeUrl = EnvConfig.STORE_URL;
export const whatsappUrl = EnvConfig.WHATSAPP_URL;
export const codepushKey =
  platformName === 'ios' ? EnvConfig.CODEPUSH_IOS_KEY : EnvConfig.CODEPUSH_ANDROID_KEY;

/** Pages of the public web site; each is followed by a slug or an id. */
export const webAppUrl = {
  recipe: `${EnvConfig.WEB_APP_URL}recipe/`, // + url_slug
  review: `${EnvConfig.WEB_APP_URL}review/`,
  challenge: `${EnvConfig.WEB_APP_URL}challenge/`, // + hashtag without "#"
  topCollection: `${EnvConfig.WEB_APP_URL}topcollections/`,
  livestream: `${EnvConfig.WEB_APP_URL}livestream/`,
  event: `${EnvConfig.WEB_APP_URL}events/`,
};

/** Where friends find the app. */
export const inviteUrl = `${EnvConfig.SHARE_LINK_URL}invite-vemora`;

/** Folders of the public files; each is followed by a file name from a record. */
export const rootS3Bucket = `${EnvConfig.S3_BUCKET}/`;
export const recipeUrl = `${rootS3Bucket}recipe/`;
export const publishersUrl = `${rootS3Bucket}publishers/`;
export const ingredientsUrl = `${rootS3Bucket}ingredients/`;
export const chefsUrl = `${rootS3Bucket}chefs/`;
export const logoUrl = `${rootS3Bucket}assets/logo/`;
export const dietsUrl = `${rootS3Bucket}diets/`;
export const equipmentsUrl = `${rootS3Bucket}equipments/`;
export const bannersUrl = `${rootS3Bucket}banners/`;
export const challengeUrl = `${rootS3Bucket}challenges/`;
export const challengeStatusIconUrl = `${challengeUrl}status_icons/`;
export const challengeIconUrl = `${challengeUrl}icons/`;
export const organizerUrl = `${rootS3Bucket}organizer/`;
export const shopUrl = `${rootS3Bucket}shop/`;
export const brandPortalSellerUrl = `${rootS3Bucket}brand_portal/seller/`;
export const brandPortalCoverUrl = `${rootS3Bucket}brand_portal/cover_image/`;
export const brandPortalProductUrl = `${rootS3Bucket}brand_portal/product/`;
export const brisellaAssetsUrl = `${rootS3Bucket}brisella-assets/`;
export const homeChefAssetsUrl = `${rootS3Bucket}home-chef-assets/`;
export const eventsBannerImageUrl = `${rootS3Bucket}events/`;

/** Fixed pictures, the same in every build. */
const assets = EnvConfig.PRODUCTION_ASSET_URL;
export const webAssetsUrl = `${assets}web-assets/`; // + the file name of a main ingredient
export const thumbnailPlaceholder = `${assets}assets/logo/Vemora_logo2.png`;
export const uploadDefaultImage = `${assets}assets/media_fallback_image.png`;
export const livestreamDefaultThumbnailUrl = `${assets}assets/livestream_default.png`;
export const defaultUpdatePicture = `${assets}force-update/banner_en.webp`;
/** A cooking story whose first photo is one of these is shown as a welcome post. */
export const welcomeImageTemplates = [
  `${assets}uploads/welcome_image_1.png`,
  `${assets}uploads/welcome_image_2.png`,
  `${assets}uploads/welcome_image_3.png`,
];
