import { Circle, G, Path } from 'react-native-svg';

/** The name in our own letters, all made of one circle and one line; 323 wide, its feet on 72. */
export function Wordmark({ color }: { color: string }) {
  return (
    <G fill="none" stroke={color} strokeWidth={12} strokeLinecap="round" strokeLinejoin="round">
      <G>
        <Path d="M6 6 V72" />
        <Circle cx={28} cy={50} r={22} />
      </G>
      <Path d="M70 28 V72 M70 50 A22 22 0 0 1 89 28" />
      <Path d="M103 50 H147 A22 22 0 1 0 140 66" />
      <Path d="M162 28 L181 72 L200 28" />
      <G>
        <Circle cx={234} cy={50} r={22} />
        <Path d="M256 28 V72" />
      </G>
      <Path d="M277 72 V28 M277 49 A20 21 0 0 1 317 49 V72" />
    </G>
  );
}
