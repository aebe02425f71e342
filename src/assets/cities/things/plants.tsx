/*
 * Builds trees as path strings, with many shapes in one path where they share a fill. Factories
 * take colours or places and return drawings, which are made once when the module loads. Some
 * helpers are constants defined after their users; this works because they are called only when a
 * drawing runs.
 */
import { G, Path } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { paint } from './paint';

/** Returns one path for several discs, each with its centre and its radius. */
export function discs(...all: [x: number, y: number, radius: number][]): string {
  // Two half circles are needed, since an arc that ends where it starts draws nothing. The disc
  // [-12, -14, 7] starts at -19 -14, goes 14 to the right and returns.
  return all
    .map(([x, y, r]) => `M${x - r} ${y} a${r} ${r} 0 1 0 ${2 * r} 0 a${r} ${r} 0 1 0 ${-2 * r} 0 Z`)
    .join('');
}

/** Round trees. Their colour shows the season. */
export const trees = (crown: string, shade: string) =>
  function Trees() {
    // The shaded discs lie to the lower right of the crowns and are painted first, so only their
    // rims show.
    return (
      <G>
        <Path d="M-15 0 V-12 M1 2 V-16 M16 0 V-10" stroke={paint.trunk} strokeWidth={2.5} />
        <Path d={discs([-12, -14, 7], [5, -19, 9], [19, -12, 6])} fill={shade} />
        <Path d={discs([-16, -17, 8], [0, -23, 10], [15, -15, 7])} fill={crown} />
      </G>
    );
  };

export const Trees = trees(paint.leaves, paint.leavesShade);
export const FallTrees = trees(ColorPalette.orange400, ColorPalette.orange600);
export const GoldTrees = trees(ColorPalette.yellow600, ColorPalette.yellow800);
export const CherryTrees = trees(ColorPalette.red100, ColorPalette.red200);

const firs = (places: [x: number, size: number][]) =>
  function Firs() {
    // The trunks reach up to -6 whatever the size, and the crowns end at -4 times the size, so a
    // size of 1.5 or more would show a gap.
    return (
      <G strokeLinejoin="round">
        <Path
          d={places.map(([x]) => `M${x} 2 v-8`).join('')}
          stroke={paint.trunk}
          strokeWidth={2.5}
        />
        <Path d={places.map(([x, size]) => fir(x, size)).join('')} fill={paint.fir} />
      </G>
    );
  };

/** A fir with three tiers of branches. */
const fir = (x: number, s: number) =>
  `M${x} ${-32 * s} l${6 * s} ${10 * s} h${-3 * s} l${6 * s} ${9 * s} h${-3 * s} l${6 * s} ${9 * s} h${-24 * s} l${6 * s} ${-9 * s} h${-3 * s} l${6 * s} ${-9 * s} h${-3 * s} Z`;

export const Firs = firs([
  [-16, 0.8],
  [0, 1.15],
  [15, 0.9],
]);

/**
 * The fronds must start where each trunk ends, at -16 -44 and 14 -60. Each leaf curves out to its
 * tip and back along a lower bend, which gives it its width.
 */
export function Palms() {
  return (
    <G>
      <Path
        d="M-12 0 Q-10 -24 -16 -44 M10 0 Q8 -32 14 -60"
        fill="none"
        stroke={ColorPalette.warmGrey600}
        strokeWidth={3}
      />
      <Path d={fronds(-16, -44, 0.85) + fronds(14, -60, 1)} fill={paint.leavesShade} />
    </G>
  );
}

export function TallPalm() {
  return (
    <G>
      <Path d="M0 0 Q-3 -40 1 -76" fill="none" stroke={ColorPalette.warmGrey600} strokeWidth={3} />
      <Path d={fronds(1, -76, 0.9)} fill={paint.leavesShade} />
    </G>
  );
}

/** Six leaves that hang from one point. */
const fronds = (x: number, y: number, s: number) =>
  [
    [-22, 12, -12, -10],
    [-18, -6, -10, -14],
    [-8, 18, -12, 2],
    [8, 18, 12, 2],
    [18, -6, 10, -14],
    [22, 12, 12, -10],
  ]
    .map(
      ([tipX = 0, tipY = 0, bendX = 0, bendY = 0]) =>
        `M${x} ${y} q${bendX * s} ${bendY * s} ${tipX * s} ${tipY * s} q${(bendX - tipX) * 0.7 * s} ${(bendY - tipY) * 0.45 * s} ${-tipX * s} ${-tipY * s} Z`,
    )
    .join('');
