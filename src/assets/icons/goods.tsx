import { Line, Path, Polyline, Rect } from 'react-native-svg';

import { Dot } from './shapes';

/** Goods that are not allowed on board. */
export const goods = {
  weapon: (
    <>
      <Path d="M8 21 V11.5 A2.5 2.5 0 0 1 10.5 9 H13.5 A2.5 2.5 0 0 1 16 11.5 V21 Z" />
      <Path d="M10 9 V5.5 H14 V9" />
      <Line x1={8} y1={14} x2={16} y2={14} />
      <Dot x={6.5} y={6.5} />
      <Dot x={3.5} y={4.5} />
      <Dot x={3.5} y={8.5} />
    </>
  ),
  compressed: (
    <>
      <Path d="M7 21 V12 A5 5 0 0 1 17 12 V21 Z" />
      <Line x1={12} y1={7} x2={12} y2={4} />
      <Line x1={8.5} y1={4} x2={15.5} y2={4} />
      <Line x1={7} y1={15.5} x2={17} y2={15.5} />
    </>
  ),
  fireworks: (
    <>
      <Path d="M4 20.5 L10.5 14" />
      <Path d="M9 11.5 L12.5 15 L16.5 11 V7.5 H13 Z" />
      <Line x1={19} y1={3} x2={19} y2={5} />
      <Line x1={21} y1={9} x2={19.5} y2={9} />
      <Line x1={13} y1={3} x2={13.7} y2={4.5} />
      <Line x1={20.5} y1={13.5} x2={19.2} y2={12.8} />
    </>
  ),
  household: (
    <>
      <Path d="M7 21 V12 L10 8.5 H14 L17 12 V21 Z" />
      <Path d="M10 8.5 V4 H16.5 L18 6.5" />
      <Line x1={10} y1={15.5} x2={14} y2={15.5} />
    </>
  ),
  flammable: (
    <>
      <Path d="M12 3 C13 7 18 9.5 18 14.8 A6 6 0 0 1 6 14.8 C6 12 7.5 10.5 8.5 8.5 C9.5 9.5 10 10.3 10.3 11.3 C11.5 9 12 6 12 3 Z" />
      <Path d="M12 20.8 A2.6 2.6 0 0 1 9.4 18.2 C9.4 16.5 11 15.8 12 14 C13 15.8 14.6 16.5 14.6 18.2 A2.6 2.6 0 0 1 12 20.8 Z" />
    </>
  ),
  corrosive: (
    <>
      <Path d="M4 5 L10 9 L12 6 L6 2.5" />
      <Path d="M13.5 9.5 C14.7 11 15.3 11.8 15.3 12.7 A1.8 1.8 0 0 1 11.7 12.7 C11.7 11.8 12.3 11 13.5 9.5 Z" />
      <Path d="M3 18 H9.5 C11 18 11 20.5 13.5 20.5 C16 20.5 16 18 17.5 18 H21" />
    </>
  ),
  lithium: (
    <>
      <Rect x={3} y={7.5} width={16} height={9} rx={2} />
      <Line x1={21.5} y1={10.5} x2={21.5} y2={13.5} />
      <Polyline points="11.8,9.2 9.2,12.3 12.8,12.3 10.2,15" />
    </>
  ),
  other_dangerous: (
    <>
      <Path d="M12 3 L21 12 L12 21 L3 12 Z" />
      <Line x1={12} y1={8} x2={12} y2={12.5} />
      <Dot x={12} y={15.7} />
    </>
  ),
};
