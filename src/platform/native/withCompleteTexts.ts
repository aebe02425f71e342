import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

/**
 * Android 15 and later may need more width for a text than React Native has measured. The text then loses its last word: "App
 * feedback" becomes "App". With this setting, Android measures like React Native. See
 * https://github.com/facebook/react-native/issues/53286.
 */
const withCompleteTexts: ConfigPlugin = config =>
  withAndroidStyles(config, project => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
    });
    return project;
  });

export default withCompleteTexts;
