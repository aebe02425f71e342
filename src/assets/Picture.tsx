import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { pictures, type PictureName } from './pictures';

interface PictureProps {
  name: PictureName;
  /** With only one of these, the other follows; with both, the picture fits inside. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A drawing that a screen reader passes over: what it tells belongs into the text beside it. */
export function Picture({ name, width, height, style }: PictureProps) {
  const { drawing, viewBox, ...natural } = pictures[name];
  const ratio = natural.height / natural.width;
  const shownWidth = width ?? (height === undefined ? natural.width : height / ratio);
  return (
    <Svg
      width={shownWidth}
      height={height ?? shownWidth * ratio}
      viewBox={viewBox}
      style={style}
      aria-hidden
    >
      {drawing}
    </Svg>
  );
}
