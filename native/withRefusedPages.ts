import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

const source =
  'node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java';

/**
 * On Android the web view library lets every page use the camera and microphone once the app may.
 * Our patch refuses them. Without the patch this stops the build.
 */
const withRefusedPages: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const code = readFileSync(join(mod.modRequest.projectRoot, source), 'utf8');
      if (!/ onPermissionRequest\([^)]*\) \{[^{}]* request\.deny\(\);\s*\}/.test(code)) {
        throw new Error(
          `Web pages would get the camera and microphone: ${source} lacks the change in patches/. ` +
            'Run "npm install"; after an update of the library make the patch anew.'
        );
      }
      return mod;
    },
  ]);

export default withRefusedPages;
