import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { pictures, type PictureName } from './pictures';

interface PictureProps {
  name: PictureName;
  /**
   * With only one of these, the other follows; with both, the picture fits inside, and a city shows more of its
   * surroundings. "100%" is the whole width of the parent, at the picture's natural height if none is given.
   */
  width?: number | '100%';
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A drawing that a screen reader passes over: what it tells belongs into the text beside it. */
export const Picture = memo(function Picture({ name, width, height, style }: PictureProps) {
  const { drawing, viewBox, ...natural } = pictures[name];
  const ratio = natural.height / natural.width;
  const shownWidth = width ?? (height === undefined ? natural.width : height / ratio);
  return (
    <Svg
      width={shownWidth}
      height={height ?? (shownWidth === '100%' ? natural.height : shownWidth * ratio)}
      viewBox={viewBox}
      style={style}
      aria-hidden
    >
      {drawing}
    </Svg>
  );
});
