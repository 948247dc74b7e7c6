import { getLocales } from 'expo-localization';

/** Country code of the device's region setting in lower case; "" when it has none. */
export const getDeviceRegion = () => getLocales()[0].regionCode?.toLowerCase() ?? '';
