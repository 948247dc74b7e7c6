import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/**
 * Removes the permission to draw over other apps, which Expo's template adds to every build. Only
 * development builds need it: they have a manifest of their own, from which `blockedPermissions`
 * would remove it, too.
 */
const withoutOverlays: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Permissions.removePermissions(mod.modResults, ['SYSTEM_ALERT_WINDOW']);
    return mod;
  });

export default withoutOverlays;
