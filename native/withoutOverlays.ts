import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/**
 * Expo's template has every build ask to draw over other apps. Only development needs that, and has
 * it in a manifest of its own; `blockedPermissions` would take it from there, too.
 */
const withoutOverlays: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Permissions.removePermissions(mod.modResults, ['SYSTEM_ALERT_WINDOW']);
    return mod;
  });

export default withoutOverlays;
