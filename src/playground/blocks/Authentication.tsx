/*
 * Tells whether the session belongs to an anonymous user, in a message style built from the
 * current theme.
 */
import { Text } from 'react-native';

import { useSession } from '@/domain/account';
import { useTheme } from '@/theme';

import { Block } from '../Block';
import { getStyles } from '../styles';

export function Authentication() {
  const { isAnonymousUser } = useSession();
  return (
    <Block title="Authentication">
      <Text style={getStyles(useTheme()).messageBody}>
        {`User type: ${isAnonymousUser ? 'Anonymous' : 'Quilora'}`}
      </Text>
    </Block>
  );
}
