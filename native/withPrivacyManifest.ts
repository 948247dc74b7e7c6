import type { ConfigPlugin } from 'expo/config-plugins';

type Purpose = 'AppFunctionality' | 'Analytics';

/** The data that the app collects, by Apple's names. All of it is linked to the user's account. */
const collected: Record<string, Purpose[]> = {
  Name: ['AppFunctionality', 'Analytics'],
  EmailAddress: ['AppFunctionality', 'Analytics'],
  PhoneNumber: ['AppFunctionality', 'Analytics'],
  CoarseLocation: ['AppFunctionality', 'Analytics'], // the country, and the place in a profile
  UserID: ['AppFunctionality', 'Analytics'],
  DeviceID: ['AppFunctionality', 'Analytics'], // the push token, and the id that analytics uses
  EmailsOrTextMessages: ['AppFunctionality'],
  PhotosorVideos: ['AppFunctionality'],
  AudioData: ['AppFunctionality'], // of videos and livestreams
  OtherUserContent: ['AppFunctionality'], // recipes, posts, comments, shopping lists
  SearchHistory: ['AppFunctionality'],
  ProductInteraction: ['Analytics'],
  CrashData: ['AppFunctionality'],
  PerformanceData: ['AppFunctionality'],
};

/** Sent to Facebook, which may combine it with data from other apps. */
const tracked = ['DeviceID', 'ProductInteraction'];

/**
 * Writes the privacy manifest of the iPhone app. Without one "pod install" would create a manifest
 * that says that nothing is collected. To this one it adds the system APIs that the libraries use.
 */
const withPrivacyManifest: ConfigPlugin = (config) => ({
  ...config,
  ios: {
    ...config.ios,
    privacyManifests: {
      NSPrivacyTracking: true,
      NSPrivacyTrackingDomains: ['ep1.facebook.com'], // where Facebook's library sends it
      NSPrivacyCollectedDataTypes: Object.entries(collected).map(([type, purposes]) => ({
        NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
        NSPrivacyCollectedDataTypeLinked: true,
        NSPrivacyCollectedDataTypeTracking: tracked.includes(type),
        NSPrivacyCollectedDataTypePurposes: purposes.map(
          (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`
        ),
      })),
    },
  },
});

export default withPrivacyManifest;
