import { openSettings } from 'react-native-permissions';

/** Opens the app's page in the system's settings, where refused permissions can be allowed. */
export const openAppSettings = () => openSettings('application');
