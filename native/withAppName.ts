import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';

/**
 * The generated projects start the root component "main". This replaces it with the name that the
 * app's entry file registers.
 */
const withAppName: ConfigPlugin<string> = (config, name) => {
  const rename = (file: { contents: string }, line: string) => {
    if (!file.contents.includes(line))
      throw new Error(`No line ${line} to put the app's name into`);
    file.contents = file.contents.replace(line, line.replace('main', name));
  };
  config = withAppDelegate(config, (mod) => {
    rename(mod.modResults, 'withModuleName: "main"');
    return mod;
  });
  return withMainActivity(config, (mod) => {
    rename(mod.modResults, 'getMainComponentName(): String = "main"');
    return mod;
  });
};

export default withAppName;
