/*
 * Maps names to drawings that `Icon` places in its `Svg`, from which they inherit the line, its
 * width and no fill. Shapes that more than one icon needs are small components at the end, and the
 * entries add their own marks to them. Within an entry, later shapes are painted over earlier
 * ones: the red disc of `bell_with_count` covers part of the bell. That disc has a fixed colour
 * and keeps it whatever colour the icon is given.
 */
import { Circle, G, Line, Path, Polyline, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { Dot } from './shapes';

/** Things that a traveller uses or looks at, except for those of the journey, which are in `travel`. */
export const things = {
  home: (
    <>
      <Polyline points="3.5,11 12,4 20.5,11" />
      <Path d="M5.5 9.5 V20 H18.5 V9.5" />
      <Path d="M10 20 V14.5 H14 V20" />
    </>
  ),
  home_filled: (
    <Path d="M12 4 L20.5 11 H18.5 V20 H14.5 V14 H9.5 V20 H5.5 V11 H3.5 Z" fill="currentColor" />
  ),
  profile: <Person />,
  profile_filled: (
    <G fill="currentColor">
      <Person />
    </G>
  ),
  person: (
    <>
      <Circle cx={12} cy={5.2} r={2.7} />
      <Path d="M9.2 21 V15.5 H7.5 V12.5 A2.5 2.5 0 0 1 10 10 H14 A2.5 2.5 0 0 1 16.5 12.5 V15.5 H14.8 V21 Z" />
    </>
  ),
  bell: <Bell />,
  bell_with_count: (
    <>
      <Bell />
      <Circle cx={17.5} cy={6.5} r={4} fill={ColorPalette.red500} stroke="none" />
    </>
  ),
  chat: (
    <>
      <Bubble />
      <Dot x={8.3} y={10.5} />
      <Dot x={12} y={10.5} />
      <Dot x={15.7} y={10.5} />
    </>
  ),
  feedback: (
    <>
      <Bubble />
      <Polyline points="8.5,10.8 11,13.2 15.5,8" />
    </>
  ),
  calendar: (
    <>
      <Rect x={4} y={5.5} width={16} height={15} rx={2.5} />
      <Line x1={4} y1={10.5} x2={20} y2={10.5} />
      <Line x1={8.5} y1={3.5} x2={8.5} y2={7} />
      <Line x1={15.5} y1={3.5} x2={15.5} y2={7} />
    </>
  ),
  eye: (
    <>
      <Eyelids />
      <Circle cx={12} cy={12} r={3} />
    </>
  ),
  eye_off: (
    <>
      <Eyelids />
      <Line x1={5} y1={20} x2={19} y2={4} />
    </>
  ),
  search: (
    <>
      <Circle cx={10.5} cy={10.5} r={6.5} />
      <Line x1={15.3} y1={15.3} x2={20.5} y2={20.5} />
    </>
  ),
  trash_full: (
    <>
      <Path d="M5.5 8 L6.5 20.5 H17.5 L18.5 8" />
      <Line x1={3.5} y1={8} x2={20.5} y2={8} />
      <Polyline points="7.5,8 9,3.5 13,4.8 12,8" />
      <Polyline points="13,4.8 16.5,4.5 16.5,8" />
      <Line x1={10} y1={11.5} x2={10.3} y2={17} />
      <Line x1={14} y1={11.5} x2={13.7} y2={17} />
    </>
  ),
  copy: (
    <>
      <Rect x={8.5} y={8.5} width={12} height={12} rx={2.5} />
      <Path d="M15.5 8.5 V6 A2.5 2.5 0 0 0 13 3.5 H6 A2.5 2.5 0 0 0 3.5 6 V13 A2.5 2.5 0 0 0 6 15.5 H8.5" />
    </>
  ),
  phone: (
    <Path d="M8.5 4 L10.5 8.5 L8.3 10.3 A12 12 0 0 0 13.7 15.7 L15.5 13.5 L20 15.5 V18 A2 2 0 0 1 18 20 A14 14 0 0 1 4 6 A2 2 0 0 1 6 4 Z" />
  ),
  tag: (
    <>
      <Path d="M4 5.5 A1.5 1.5 0 0 1 5.5 4 H12 L20.3 12.3 A1.5 1.5 0 0 1 20.3 14.3 L14.3 20.3 A1.5 1.5 0 0 1 12.3 20.3 L4 12 Z" />
      <Dot x={8.3} y={8.3} />
    </>
  ),
  dollar: (
    <>
      <Path d="M16.5 8 A4 3.2 0 0 0 12.5 5.3 H11.5 A4 3.3 0 0 0 11.5 12 H12.5 A4 3.3 0 0 1 12.5 18.7 H11.5 A4 3.2 0 0 1 7.5 16" />
      <Line x1={12} y1={2.5} x2={12} y2={21.5} />
    </>
  ),
  clipboard: (
    <>
      <Clipboard />
      <Line x1={9} y1={12} x2={15} y2={12} />
      <Line x1={9} y1={16} x2={13} y2={16} />
    </>
  ),
  clipboard_checkmark: (
    <>
      <Clipboard />
      <Polyline points="8.8,14 11.2,16.4 15.4,11.6" />
    </>
  ),
  mobile_terms: (
    <>
      <Rect x={6} y={3} width={12} height={18} rx={2.5} />
      <Line x1={9.5} y1={8} x2={14.5} y2={8} />
      <Line x1={9.5} y1={12} x2={14.5} y2={12} />
      <Dot x={12} y={17.5} />
    </>
  ),
  settings: (
    <>
      <Line x1={3.5} y1={7.5} x2={13} y2={7.5} />
      <Circle cx={15.5} cy={7.5} r={2.5} />
      <Line x1={18} y1={7.5} x2={20.5} y2={7.5} />
      <Line x1={3.5} y1={16.5} x2={6} y2={16.5} />
      <Circle cx={8.5} cy={16.5} r={2.5} />
      <Line x1={11} y1={16.5} x2={20.5} y2={16.5} />
    </>
  ),
  logout: (
    <>
      <Path d="M13.5 4 H7 A2 2 0 0 0 5 6 V18 A2 2 0 0 0 7 20 H13.5" />
      <Line x1={10} y1={12} x2={20.5} y2={12} />
      <Polyline points="17,8.5 20.5,12 17,15.5" />
    </>
  ),
  accessibility: (
    <>
      <Circle cx={12} cy={4.8} r={1.8} />
      <Path d="M5 9 L12 10 L19 9" />
      <Path d="M8.5 20.5 L10.5 14 V10 M15.5 20.5 L13.5 14 V10 M10.5 14 H13.5" />
    </>
  ),
  membership_card: (
    <>
      <Rect x={3} y={5.5} width={18} height={13} rx={2.5} />
      <Circle cx={8.3} cy={10.8} r={1.8} />
      <Path d="M5.8 15.5 A2.5 2 0 0 1 10.8 15.5" />
      <Line x1={14} y1={10} x2={18} y2={10} />
      <Line x1={14} y1={14} x2={17} y2={14} />
    </>
  ),
  qr_code: (
    <>
      <Rect x={4} y={4} width={6} height={6} rx={1} />
      <Rect x={14} y={4} width={6} height={6} rx={1} />
      <Rect x={4} y={14} width={6} height={6} rx={1} />
      <Path d="M14 14 V16.5 H16.5 M20 14 V14.01 M14 20 V20.01 M17.5 20 H20 V17.5" />
    </>
  ),
  offline: (
    <>
      <Path d="M3 10 A13 13 0 0 1 21 10" />
      <Path d="M7.5 14.5 A6.5 6.5 0 0 1 16.5 14.5" />
      <Dot x={12} y={18.7} />
      <Line x1={4.5} y1={20.5} x2={19.5} y2={3.5} />
    </>
  ),
};

/**
 * Neither shape sets a fill, because the two profile icons depend on inheriting it: `profile` gets
 * none from `Icon`, and `profile_filled` gets `currentColor` from its group. A fill set here would
 * make them look the same.
 */
function Person() {
  // The shoulders are the upper half of an ellipse centred at (12, 20), so they peak at y = 14.
  // The head ends at 12, which leaves a gap of 0.4 between lines that are 1.6 wide.
  return (
    <>
      <Circle cx={12} cy={8} r={4} />
      <Path d="M4.5 20 A7.5 6 0 0 1 19.5 20 Z" />
    </>
  );
}

/**
 * In `bell_with_count` a disc covers the area from x = 13.5 to 21.5 and from y = 2.5 to 10.5, so
 * details added there would show only in the plain bell.
 */
function Bell() {
  // The dome is a half circle of radius 5.5 around y = 10.5, so its top is at 5, where the short
  // stem ends. Move one and the other must follow.
  return (
    <>
      <Path d="M5 17 C6.5 15.5 6.5 13 6.5 10.5 A5.5 5.5 0 0 1 17.5 10.5 C17.5 13 17.5 15.5 19 17 Z" />
      <Path d="M12 3 V5 M10 20 A2.2 2.2 0 0 0 14 20" />
    </>
  );
}

/** A speech bubble, its tail at the lower left. */
function Bubble() {
  // Without the tail, the bubble reaches from 3.5 to 20.5 across and from 4.5 to 16.5 down. Its
  // middle is therefore (12, 10.5), where the dots of `chat` are centred, and not the middle of
  // the grid.
  return (
    <Path d="M6 4.5 H18 a2.5 2.5 0 0 1 2.5 2.5 V14 a2.5 2.5 0 0 1 -2.5 2.5 H12 L7.5 20.5 V16.5 H6 a2.5 2.5 0 0 1 -2.5 -2.5 V7 a2.5 2.5 0 0 1 2.5 -2.5 Z" />
  );
}

/**
 * Both clipboard icons draw their marks over this board, and these must stay below y = 7, where
 * the clip ends.
 */
function Clipboard() {
  // The clip is filled because the top edge of the board, at y = 5, would otherwise show as a line
  // through it.
  return (
    <>
      <Rect x={5} y={5} width={14} height={16} rx={2.5} />
      <Rect x={9} y={3} width={6} height={4} rx={1.5} fill="currentColor" />
    </>
  );
}

/**
 * The open eye adds a pupil to this outline, and `eye_off` adds a slash instead.
 */
function Eyelids() {
  // A quadratic curve reaches only halfway to its control point. The lids therefore peak at y =
  // 6.25 and 17.75, not at 0.5 and 23.5, and the pupil from 9 to 15 fits between them.
  return <Path d="M2.5 12 Q12 0.5 21.5 12 Q12 23.5 2.5 12 Z" />;
}
