import { openSettings } from 'react-native-permissions';

/** The system's page about this app, where the user can let it do what was refused. */
export const openAppSettings = () => openSettings('application');
