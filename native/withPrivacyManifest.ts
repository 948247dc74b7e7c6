import type { ConfigPlugin } from 'expo/config-plugins';

type Purpose = 'AppFunctionality' | 'Analytics';

/** What leaves the phone, by Apple's names. All of it is kept under the user's account. */
const collected: Record<string, Purpose[]> = {
  Name: ['AppFunctionality', 'Analytics'],
  EmailAddress: ['AppFunctionality', 'Analytics'],
  PhoneNumber: ['AppFunctionality', 'Analytics'],
  CoarseLocation: ['AppFunctionality', 'Analytics'], // the country, and the place in a profile
  UserID: ['AppFunctionality', 'Analytics'],
  DeviceID: ['AppFunctionality', 'Analytics'], // the address for pushes, and the statistics' own
  EmailsOrTextMessages: ['AppFunctionality'],
  PhotosorVideos: ['AppFunctionality'],
  AudioData: ['AppFunctionality'], // of videos and livestreams
  OtherUserContent: ['AppFunctionality'], // recipes, posts, comments, shopping lists
  SearchHistory: ['AppFunctionality'],
  ProductInteraction: ['Analytics'],
  CrashData: ['AppFunctionality'],
  PerformanceData: ['AppFunctionality'],
};

/** Facebook hears of these, and may put them together with what it knows from elsewhere. */
const tracked = ['ProductInteraction'];

/**
 * The privacy manifest of the iPhone app. Where there is none, installing the pods makes one that says
 * that nothing is collected; to this one it only adds.
 */
const withPrivacyManifest: ConfigPlugin = (config) => ({
  ...config,
  ios: {
    ...config.ios,
    privacyManifests: {
      NSPrivacyTracking: true,
      NSPrivacyTrackingDomains: ['ep1.facebook.com'], // where Facebook's library sends these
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
