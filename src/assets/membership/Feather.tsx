import { G, Path } from 'react-native-svg';

interface FeatherProps {
  color: string;
  /** The colour of the shaft, of the darker half, and of the outline that separates the feather from the next one. */
  shade: string;
}

/** A feather that stands on its quill, 160 high. */
export function Feather({ color, shade }: FeatherProps) {
  return (
    <G>
      <Path
        d="M0 0 C-32 -66 -24 -140 4 -160 C30 -136 28 -60 0 0 Z"
        fill={color}
        stroke={shade}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <Path d="M0 0 C-3 -50 -2 -110 4 -160 C30 -136 28 -60 0 0 Z" fill={shade} opacity={0.2} />
      <Path
        d="M0 0 C-3 -50 -2 -100 2 -136"
        fill="none"
        stroke={shade}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </G>
  );
}
