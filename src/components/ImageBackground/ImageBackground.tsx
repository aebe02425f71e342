import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { Picture, type PictureName } from '@/assets';

import { onAnimationFade } from '../animation';

interface ImageBackgroundProps {
  source?: PictureName;
  /** How far below the view's top edge the picture begins. */
  topInset?: number;
  children?: ReactNode;
}

/** Draws a picture behind the children, as wide as the window. A new picture fades in while the old one fades out. */
export function ImageBackground({ source, topInset = 0, children }: ImageBackgroundProps) {
  const { lower, upper, isLowerShown } = useLayers(source);
  const lowerOpacity = useSharedValue(1);
  const upperOpacity = useSharedValue(0);

  useEffect(() => {
    if (isLowerShown) {
      onAnimationFade(lowerOpacity, false, 500);
      // The old picture covers the new one. It starts to fade later, so that the new one is visible below it by then.
      onAnimationFade(upperOpacity, true, 750, 200);
    } else {
      onAnimationFade(lowerOpacity, true, 750);
      onAnimationFade(upperOpacity, false, 500);
    }
  }, [isLowerShown, lowerOpacity, upperOpacity]);

  const lowerStyle = useAnimatedStyle(() => ({ opacity: lowerOpacity.get() }));
  const upperStyle = useAnimatedStyle(() => ({ opacity: upperOpacity.get() }));
  return (
    <View style={styles.box}>
      {/* Cuts off the picture where the children end. */}
      <View style={[styles.pictures, { top: topInset }]}>
        <Animated.View style={[styles.layer, lowerStyle]}>
          <WidePicture name={lower} />
        </Animated.View>
        <Animated.View style={[styles.layer, upperStyle]}>
          <WidePicture name={upper} />
        </Animated.View>
      </View>
      {children}
    </View>
  );
}

/** Keeps two pictures. A new one replaces the picture that is not shown. */
function useLayers(source: PictureName | undefined) {
  const [layers, setLayers] = useState({
    lower: source,
    upper: undefined as PictureName | undefined,
    isLowerShown: true,
  });
  const { isLowerShown } = layers;
  if (source !== (isLowerShown ? layers.lower : layers.upper)) {
    setLayers({
      ...layers,
      [isLowerShown ? 'upper' : 'lower']: source,
      isLowerShown: !isLowerShown,
    });
  }
  return layers;
}

function WidePicture({ name }: { name?: PictureName }) {
  const { width } = useWindowDimensions();
  return name && <Picture name={name} width={width} />;
}

const styles = StyleSheet.create({
  box: { width: '100%' },
  pictures: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  layer: { position: 'absolute', left: 0, right: 0 },
});
