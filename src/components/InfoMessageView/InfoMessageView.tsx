import type { ElementType, ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme';

import { LineIcon } from '../LineIcon';
import { getStyles, type InfoMessageType } from './styles';

interface InfoMessageViewProps {
  title?: string;
  body?: string;
  type: InfoMessageType;
  /** Shows title, body and children in one paragraph. */
  continuous?: boolean;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

export function InfoMessageView(props: InfoMessageViewProps) {
  const { title, body, type, continuous = false, children, containerStyle } = props;
  const styles = getStyles(useTheme(), type);
  const Content: ElementType = continuous ? Text : View;
  return (
    <View style={[styles.box, containerStyle]}>
      <LineIcon {...styles.icon} lineHeight={styles.body.lineHeight} />
      <Content style={styles.content}>
        {!!title && <Text style={styles.title}>{title}</Text>}
        {continuous && !!title && ' '}
        {!!body && <Text style={styles.body}>{body}</Text>}
        {children}
      </Content>
    </View>
  );
}
