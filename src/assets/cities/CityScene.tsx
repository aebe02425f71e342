import { G } from 'react-native-svg';

import type { Scene } from './scene';
import { skies, Sky } from './Sky';

/**
 * The horizon is at zero. The landscape extends far beyond any frame, so a wider picture shows more of it. Everything important
 * is within 170 of the middle.
 */
export function CityScene({ sky, things }: Scene) {
  const { haze, water } = skies[sky];
  return (
    <G>
      <Sky name={sky} />
      {things.map(([Thing, x = 0, y = 0, size = 1], index) => (
        <G key={index} transform={`translate(${x}, ${y}) scale(${size})`}>
          <Thing haze={haze} water={water} />
        </G>
      ))}
    </G>
  );
}
