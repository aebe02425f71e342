import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { LoadingRing, Picture } from '@/assets';
import { Cache, CacheWriteMode, useCacheQuery } from '@/cache';
import { getCachedUserToken } from '@/services';
import { ColorPalette, useTheme, type Theme } from '@/theme';

type Answer = 'waiting' | 'here' | 'silent';

const WORDS: Record<Answer, string> = {
  waiting: 'Calling the airline…',
  here: 'The airline answers.',
  silent: 'The airline does not answer. Is the sandbox running?',
};

/** Stands in for the app's screens until they exist: fonts, colours, drawings, the store and the airline at work. */
export function FirstPage() {
  const theme = useTheme();
  const styles = useMemo(() => getStyles(theme), [theme]);
  const answer = useAirlineAnswer();
  const { hasBeenHere, isNoted } = useVisit();
  return (
    <View style={styles.page}>
      <Picture name="brevan_logo_on_dark" width={220} />
      <LoadingRing size={160} />
      <Text role="heading" style={styles.title}>
        {hasBeenHere ? 'Welcome back' : 'Welcome aboard'}
      </Text>
      <Text style={styles.text}>{WORDS[answer]}</Text>
      <Text style={styles.text}>{isNoted && 'The phone remembers this visit.'}</Text>
    </View>
  );
}

function useAirlineAnswer(): Answer {
  const [answer, setAnswer] = useState<Answer>('waiting');
  useEffect(() => {
    getCachedUserToken().then(
      () => setAnswer('here'),
      () => setAnswer('silent'),
    );
  }, []);
  return answer;
}

/** Whether the phone remembers an earlier visit; this one is written down for the next. */
function useVisit(): { hasBeenHere: boolean; isNoted: boolean } {
  const visits = useCacheQuery('CacheSessionDefaults');
  const [hasBeenHere] = useState(visits.length > 0);
  useEffect(() => {
    void Cache.write(transaction =>
      transaction.create('CacheSessionDefaults', { hasSeenHomepage: true }, CacheWriteMode.LOOSE),
    );
  }, []);
  return { hasBeenHere, isNoted: visits.length > 0 };
}

function getStyles({ spacing, typography }: Theme) {
  return StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xxl,
      padding: spacing.xxl,
      backgroundColor: ColorPalette.darkBlue900,
    },
    title: { ...typography.h1Medium, color: ColorPalette.white, textAlign: 'center' },
    text: {
      ...typography.paragraphBodyRegularRegular,
      color: ColorPalette.lightBlue200,
      textAlign: 'center',
    },
  });
}
