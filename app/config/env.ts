/**
 * Everything that differs between builds. The bundler writes each value in at the place where its
 * name stands in full, so they are read one by one.
 */
function builtSettings() {
  return {
    ENV: process.env.EXPO_PUBLIC_ENV ?? '',
    API_URL: process.env.EXPO_PUBLIC_API_URL ?? '',
    CS_API_URL: process.env.EXPO_PUBLIC_CS_API_URL ?? '', // chat socket
    WEB_APP_URL: process.env.EXPO_PUBLIC_WEB_APP_URL ?? '', // ends in "/"
    S3_BUCKET: process.env.EXPO_PUBLIC_S3_BUCKET ?? '', // public files; no "/" at the end
    IMAGEKIT_ENDPOINT: process.env.EXPO_PUBLIC_IMAGEKIT_ENDPOINT ?? '',
    PUSHER_KEY: process.env.EXPO_PUBLIC_PUSHER_KEY ?? '',
    REALTIME_HOST: process.env.EXPO_PUBLIC_REALTIME_HOST ?? '', // empty: the service's own host
    MIXPANEL_KEY: process.env.EXPO_PUBLIC_MIXPANEL_KEY ?? '',
    PROJECT_SENTRY_URL: process.env.EXPO_PUBLIC_PROJECT_SENTRY_URL ?? '',
    CODEPUSH_IOS_KEY: process.env.EXPO_PUBLIC_CODEPUSH_IOS_KEY ?? '',
    CODEPUSH_ANDROID_KEY: process.env.EXPO_PUBLIC_CODEPUSH_ANDROID_KEY ?? '',
    AGORA_APP_ID: process.env.EXPO_PUBLIC_AGORA_APP_ID ?? '',
    GOOGLE_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '',
    GOOGLE_IOS_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? '',
    GOOGLE_ANDROID_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID ?? '',
    GOOGLE_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_API_KEY ?? '',
    GLOBAL_NOTIF_TOPIC: process.env.EXPO_PUBLIC_GLOBAL_NOTIF_TOPIC ?? '',
    SHARE_LINK_URL: process.env.EXPO_PUBLIC_SHARE_LINK_URL ?? '', // this and the next two end in "/"
    GEOJS_URL: process.env.EXPO_PUBLIC_GEOJS_URL ?? '',
    GEOAPIFY_URL: process.env.EXPO_PUBLIC_GEOAPIFY_URL ?? '',
    GEOAPIFY_API_KEY: process.env.EXPO_PUBLIC_GEOAPIFY_API_KEY ?? '',
    PRODUCTION_ASSET_URL: process.env.EXPO_PUBLIC_PRODUCTION_ASSET_URL ?? '', // ends in "/"
    WATERMARK_LOGO_URL: process.env.EXPO_PUBLIC_WATERMARK_LOGO_URL ?? '',
    SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? '',
    FAQ_PAGE_URL: process.env.EXPO_PUBLIC_FAQ_PAGE_URL ?? '',
    TERMS_URL: process.env.EXPO_PUBLIC_TERMS_URL ?? '',
    PRIVACY_URL: process.env.EXPO_PUBLIC_PRIVACY_URL ?? '',
    WHATSAPP_URL: process.env.EXPO_PUBLIC_WHATSAPP_URL ?? '', // its web page that starts a chat
    STORE_URL: process.env.EXPO_PUBLIC_STORE_URL ?? '', // the app's page in the platform's store
  };
}

/** The settings of a run against the local back end, which serves everything from one address. */
function localSettings(origin: string): ReturnType<typeof builtSettings> {
  return {
    ...builtSettings(),
    ENV: 'development',
    API_URL: origin,
    CS_API_URL: origin,
    WEB_APP_URL: `${origin}/web/`,
    S3_BUCKET: `${origin}/files`,
    IMAGEKIT_ENDPOINT: `${origin}/cdn/`,
    PUSHER_KEY: 'local',
    REALTIME_HOST: origin.replace(/^https?:\/\//, ''),
    GLOBAL_NOTIF_TOPIC: 'Global',
    SHARE_LINK_URL: `${origin}/l/`,
    GEOJS_URL: `${origin}/geo/`,
    GEOAPIFY_URL: `${origin}/geo-keyed/`,
    GEOAPIFY_API_KEY: '0'.repeat(32),
    PRODUCTION_ASSET_URL: `${origin}/files/`,
    WATERMARK_LOGO_URL: `${origin}/files/assets/logo/watermark.png`,
    SUPPORT_EMAIL: 'support@example.com',
    FAQ_PAGE_URL: `${origin}/web/faq`,
    TERMS_URL: `${origin}/web/terms-conditions`,
    PRIVACY_URL: `${origin}/web/privacy-policy`,
    WHATSAPP_URL: 'https://whatsapp.example.com/send',
    STORE_URL: 'market://details?id=com.vemora.app',
  };
}

/** A browser gets the app from the local back end itself; a phone must be told its address. */
const pageOrigin = () =>
  typeof document === 'undefined' ? 'http://127.0.0.1:4010' : document.location.origin;

export const EnvConfig: Readonly<Record<keyof ReturnType<typeof builtSettings>, string>> = process
  .env.EXPO_PUBLIC_API_URL
  ? builtSettings()
  : localSettings(process.env.EXPO_PUBLIC_LOCAL_ORIGIN || pageOrigin());
