import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

/**
 * If Android has ended the app in the background, it later restores the app with the intent of its first start. If that start was a
 * press on a push message, `expo-notifications` would report this press again, and ignore a new one. So the restored activity
 * removes the message from its intent. See https://github.com/expo/expo/issues/49117.
 */
const withoutOldPresses: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const { contents } = CodeGenerator.mergeContents({
      tag: 'without-old-presses',
      src: project.modResults.contents,
      newSrc: '    if (savedInstanceState != null) intent?.replaceExtras(Bundle())',
      anchor: 'super.onCreate',
      offset: 0,
      comment: '    //',
    });
    project.modResults.contents = contents;
    return project;
  });

export default withoutOldPresses;
