import { useEffect, useEffectEvent, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { screenReader } from '@/platform/screenReader';

const VISIBLE_MS = 3000;
const SLIDE_MS = 300;
const SLIDE_DISTANCE = 100;

/** The toast appears and closes only once, however often its parent renders. */
export function useToast(onClose: () => void, announcement?: string) {
  const [isLeaving, setIsLeaving] = useState(false);
  const dismiss = () => setIsLeaving(true);

  const end = useEffectEvent(onClose);
  useEffect(() => {
    const timer = isLeaving ? setTimeout(() => end(), SLIDE_MS) : setTimeout(dismiss, VISIBLE_MS);
    return () => clearTimeout(timer);
  }, [isLeaving]);

  const announce = useEffectEvent(() => announcement && screenReader.announce(announcement));
  useEffect(() => {
    const timer = setTimeout(() => announce(), 100);
    return () => clearTimeout(timer);
  }, []);

  const offset = useSharedValue(SLIDE_DISTANCE);
  useEffect(() => {
    offset.set(withTiming(isLeaving ? SLIDE_DISTANCE : 0, { duration: SLIDE_MS }));
  }, [offset, isLeaving]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return { slide, dismiss };
}
