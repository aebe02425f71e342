import { Platform, type TextInputProps } from 'react-native';

type Content = TextInputProps['autoComplete'];

/** On Android, React Native treats address lines as a province and a city, and does not support the name on a card. */
const NAMES_ON_ANDROID: { [Name in NonNullable<Content>]?: Content } = {
  'address-line1': 'street-address',
  'address-line2': 'postal-address-extended',
  'cc-name': 'name',
};

/** The kind of content that the phone or browser may fill in, under the name that works on this platform. */
export const getPlatformAutoComplete = (content: Content): Content =>
  (Platform.OS === 'android' && content && NAMES_ON_ANDROID[content]) || content;
