/*
 * Draws Mr. Brevan in several poses as SVG groups, on a ground that lies at y = 0 with negative y
 * going up. A scene sets the angles of body, wings and legs and hands over what he holds, and
 * `MrBrevan` does the drawing. Scenes with a season look up hat and held thing in `outfits`. Later
 * elements cover earlier ones, so air and shadow come before the figure.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { owl } from './colors';
import { PocketWatch, Suitcase, Trolley } from './belongings';
import { MrBrevan, type Pose } from './MrBrevan';
import { Air, outfits, type SeasonName } from './seasons';

/**
 * Spread before the other props, so a scene can override single values: `PullingTrolley` replaces
 * the turn of 0.7 by 1.
 */
const striding: Pose = {
  turn: 0.7,
  lean: 3,
  leftLeg: 24,
  rightLeg: -24,
  rightWing: -35,
  scarf: 74,
};

export function WalkingWithSuitcase() {
  return (
    <G>
      <Shadow x={-10} width={150} />
      <MrBrevan {...striding} leftWing={40} inLeftWing={<Suitcase />} />
    </G>
  );
}

export function PullingTrolley({ season }: { season: SeasonName }) {
  // In spring and fall `inWing` is set and the right wing goes to -55. In winter and summer it is
  // undefined and the wing stays at -35, as in `striding`.
  const { onHead, inWing } = outfits[season];
  return (
    <G>
      <Air season={season} />
      <Shadow x={-24} width={140} />
      <MrBrevan
        {...striding}
        turn={1}
        leftWing={52}
        inLeftWing={<Trolley length={66} angle={32} />}
        rightWing={inWing ? -55 : -35}
        inRightWing={inWing}
        onHead={onHead}
      />
    </G>
  );
}

export function LeaningOnTrolley() {
  return (
    <G>
      <Shadow x={-30} width={170} />
      <MrBrevan
        lean={-7}
        headTilt={9}
        leftLeg={7}
        rightLeg={-14}
        leftWing={78}
        inLeftWing={<Trolley length={64} angle={7} />}
        rightWing={-16}
      />
    </G>
  );
}

export function LookingAtWatch() {
  return (
    <G>
      <Shadow x={0} width={100} />
      <MrBrevan
        turn={-0.5}
        headTilt={-6}
        gaze={{ x: -0.9, y: 0.5 }}
        leftWing={112}
        inLeftWing={<PocketWatch />}
        rightWing={-4}
      />
    </G>
  );
}

export function LookingAtWatchAtNight() {
  // The disc spans x from -104 to 88 and y from -192 to 0, so it ends at the ground line.
  // `LookingAtWatch` comes last, to stand in front of the sky with its own shadow.
  return (
    <G>
      <Circle cx={-8} cy={-96} r={96} fill={ColorPalette.darkBlue100} />
      <Path d="M-68 -148 A15 15 0 1 0 -52 -128 A13 13 0 0 1 -68 -148 Z" fill={ColorPalette.white} />
      <G fill={ColorPalette.white}>
        <Circle cx={-82} cy={-102} r={2} />
        <Circle cx={60} cy={-118} r={2.5} />
        <Circle cx={68} cy={-84} r={2} />
      </G>
      <LookingAtWatch />
    </G>
  );
}

export function CarryingLuggage() {
  return (
    <G>
      <Shadow x={0} width={190} />
      <MrBrevan
        leftWing={46}
        inLeftWing={<Suitcase />}
        rightWing={-46}
        inRightWing={<Suitcase />}
      />
    </G>
  );
}

export function Waving({ season }: { season: SeasonName }) {
  const { onHead, inWing } = outfits[season];
  // The right wing is busy waving, so the thing of the season moves to the left one. It is drawn
  // for the right wing, hence the mirroring.
  return (
    <MrBrevan
      headTilt={4}
      leftWing={inWing ? 44 : 8}
      inLeftWing={inWing && <G transform="scale(-1, 1)">{inWing}</G>}
      rightWing={-125}
      onHead={onHead}
    />
  );
}

function Shadow({ x, width }: { x: number; width: number }) {
  // `x` is the middle, not the left edge: x = -10 with width 150 covers -85 to 65.
  return <Ellipse cx={x} cy={1} rx={width / 2} ry={5} fill={owl.ink} opacity={0.12} />;
}
