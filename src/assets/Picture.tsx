import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { pictures, type PictureName } from './pictures';

interface PictureProps {
  name: PictureName;
  /**
   * If only one of `width` and `height` is given, the other follows from the proportions of the picture. If both are given, the
   * whole picture is shown within them, and a city fills the rest with more of its surroundings. "100%" is the full width of the
   * parent view. Without a `height`, the picture then has its natural height.
   */
  width?: number | '100%';
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** Draws a picture. Screen readers skip it, so the text beside it must contain what the picture says. */
export const Picture = memo(function Picture({ name, width, height, style }: PictureProps) {
  const { drawing, viewBox, ...natural } = pictures[name];
  const ratio = natural.height / natural.width;
  const shownWidth = width ?? (height === undefined ? natural.width : height / ratio);
  const shownHeight = height ?? (shownWidth === '100%' ? natural.height : shownWidth * ratio);
  return (
    <Svg
      // On phones, `Svg` drops fractions of a point, which would leave a gap at the edge.
      width={shownWidth === '100%' ? shownWidth : Math.ceil(shownWidth)}
      height={Math.ceil(shownHeight)}
      viewBox={viewBox}
      style={style}
      aria-hidden
    >
      {drawing}
    </Svg>
  );
});
