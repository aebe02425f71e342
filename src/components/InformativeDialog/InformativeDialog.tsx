import { type ReactNode, useRef } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';

import { useTheme } from '@/theme';

import { Button } from '../Button';
import { HeadingText } from '../HeadingText';
import { Modal } from '../Modal';
import { useScreenReaderFocus } from '../Overlay';
import { TextWithLinks, type TextWithLinksItem } from '../TextWithLinks';
import { getButtonStyles, getStyles } from './styles';

export interface InformativeDialogProps {
  titleText?: string;
  titleTextStyle?: StyleProp<TextStyle>;
  accessibilityTitle?: string;
  secondaryText?: string;
  secondaryTextStyle?: StyleProp<TextStyle>;
  secondaryTextAccessibilityLabel?: string;
  /** A paragraph with links in it. */
  linkedText?: readonly TextWithLinksItem[];
  children?: ReactNode;
  /** A button is only shown if it has a text and a handler. */
  primaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  isHorizontalCTAs?: boolean;
  padding?: number;
  isOnTop?: boolean;
}

export function InformativeDialog(props: InformativeDialogProps) {
  const { titleText, accessibilityTitle = titleText, padding, isOnTop } = props;
  const buttons = getButtons(props);
  return (
    <Modal
      width={280}
      padding={padding}
      label={accessibilityTitle}
      // If there are two buttons, the back key does nothing, because the traveller has to choose.
      onBackKey={buttons.length === 1 ? buttons[0]?.onPress : undefined}
      isOnTop={isOnTop}
      footer={
        buttons.length > 0 && <Buttons buttons={buttons} isHorizontal={props.isHorizontalCTAs} />
      }
    >
      <Contents {...props} />
    </Modal>
  );
}

function getButtons(props: InformativeDialogProps) {
  const buttons = [
    { variant: 'secondary', text: props.primaryButtonText, onPress: props.onPrimaryButtonPress },
    { variant: 'tertiary', text: props.secondaryButtonText, onPress: props.onSecondaryButtonPress },
  ] as const;
  return buttons.filter(({ text, onPress }) => text && onPress);
}

function Contents(props: InformativeDialogProps) {
  const { titleText, secondaryText, linkedText, children } = props;
  const styles = getStyles(useTheme());
  const firstText = useRef<Text>(null);
  useScreenReaderFocus(firstText);
  return (
    <>
      {!!titleText && (
        <HeadingText
          ref={firstText}
          headingLevel="h2"
          title={titleText}
          accessibilityTitle={props.accessibilityTitle}
          style={[styles.title, props.titleTextStyle]}
        />
      )}
      {!!secondaryText && (
        <Text
          ref={titleText ? undefined : firstText}
          aria-label={props.secondaryTextAccessibilityLabel}
          style={[styles.text, props.secondaryTextStyle]}
        >
          {secondaryText}
        </Text>
      )}
      {linkedText && (
        <TextWithLinks
          items={linkedText}
          textStyle={styles.text}
          linkStyle={styles.link}
          contentStyle={styles.linkedText}
        />
      )}
      {children}
    </>
  );
}

interface ButtonsProps {
  buttons: ReturnType<typeof getButtons>;
  isHorizontal?: boolean;
}

function Buttons({ buttons, isHorizontal = false }: ButtonsProps) {
  const styles = getButtonStyles(useTheme(), isHorizontal);
  return (
    <View style={styles.buttons}>
      {buttons.map(({ variant, text = '', onPress }) => (
        <Button
          key={variant}
          variant={variant}
          size={isHorizontal ? 'small' : 'medium'}
          text={text}
          onPress={onPress}
          style={styles.button}
        />
      ))}
    </View>
  );
}
