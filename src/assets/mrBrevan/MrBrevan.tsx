import type { ReactNode } from 'react';
import { G } from 'react-native-svg';

import { Leg, Scarf, ScarfEnd, Torso, Wing } from './body';
import { Head, type Face } from './Head';
import { Joint } from './Joint';

/**
 * "Left" and "right" are the sides of the picture, not of Mr. Brevan. Angles are in degrees, clockwise. A limb at 0 hangs
 * straight down.
 */
export interface Pose extends Face {
  /** Mr. Brevan faces the viewer at 0, the left edge at -1, and the right edge at 1. */
  turn?: number;
  lean?: number;
  headTilt?: number;
  leftWing?: number;
  rightWing?: number;
  leftLeg?: number;
  rightLeg?: number;
  scarf?: number;
}

/** The place of the legs if Mr. Brevan faces the viewer. If he is turned, they are closer together. */
const HIPS = { x: 15, y: -22 };

interface MrBrevanProps extends Pose {
  inLeftWing?: ReactNode;
  inRightWing?: ReactNode;
  onHead?: ReactNode;
}

/** Mr. Brevan stands on the zero point. He is 184 high and 108 wide. */
export function MrBrevan(props: MrBrevanProps) {
  const { turn = 0, leftLeg = 0, rightLeg = 0 } = props;
  const hips = HIPS.x - Math.abs(turn) * 5;
  return (
    <G>
      <Leg x={-hips} y={HIPS.y} angle={leftLeg} toes={turn} />
      <Leg x={hips} y={HIPS.y} angle={rightLeg} toes={turn} />
      <MrBrevanWithoutLegs {...props} />
    </G>
  );
}

/** For animations that draw the legs separately. */
export function MrBrevanWithoutLegs({
  turn = 0,
  lean = 0,
  headTilt = 0,
  leftWing = 8,
  rightWing = -8,
  scarf = -6,
  inLeftWing,
  inRightWing,
  onHead,
  ...face
}: MrBrevanProps) {
  const left = (
    <Wing key="left" x={-36 + Math.max(turn, 0) * 16} y={-84} angle={leftWing}>
      {inLeftWing}
    </Wing>
  );
  const right = (
    <Wing key="right" x={36 + Math.min(turn, 0) * 16} y={-84} angle={rightWing}>
      {inRightWing}
    </Wing>
  );
  const scarfEnd = <ScarfEnd key="scarf" x={turn === 0 ? 16 : turn * -26} y={-90} angle={scarf} />;

  // If Mr. Brevan is turned to one side, the wing of that side and the end of the scarf are drawn behind his body.
  const behind = turn === 0 ? [] : [turn > 0 ? right : left, scarfEnd];
  const before = [left, right, scarfEnd].filter(part => !behind.includes(part));
  return (
    <Joint x={0} y={0} angle={lean}>
      {behind}
      <Torso turn={turn} />
      {before}
      <Scarf />
      <Joint x={turn * 4} y={-132} angle={headTilt}>
        <Head turn={turn} {...face}>
          {onHead}
        </Head>
      </Joint>
    </Joint>
  );
}
