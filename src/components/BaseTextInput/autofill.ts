import { Platform, type TextInputProps } from 'react-native';

type Content = TextInputProps['autoComplete'];

/** React Native tells Android that an address line is a province or a city, and knows no name on a card. */
const NAMES_ON_ANDROID: { [Name in NonNullable<Content>]?: Content } = {
  'address-line1': 'street-address',
  'address-line2': 'postal-address-extended',
  'cc-name': 'name',
};

/** What a phone or browser may fill in by itself, in the words that it understands. */
export const getPlatformAutoComplete = (content: Content): Content =>
  (Platform.OS === 'android' && content && NAMES_ON_ANDROID[content]) || content;
