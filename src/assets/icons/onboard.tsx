import { Circle, G, Line, Path, Rect } from 'react-native-svg';

import { Dot } from './shapes';

/** What a traveller finds on board. */
export const onboard = {
  plug: (
    <>
      <Path d="M6.5 9 H17.5 V11.5 A5.5 5.5 0 0 1 6.5 11.5 Z" />
      <Line x1={9.3} y1={4} x2={9.3} y2={9} />
      <Line x1={14.7} y1={4} x2={14.7} y2={9} />
      <Line x1={12} y1={17} x2={12} y2={21} />
    </>
  ),
  wifi: (
    <>
      <Path d="M3 9.5 A13 13 0 0 1 21 9.5" />
      <Path d="M6.3 13.2 A8.2 8.2 0 0 1 17.7 13.2" />
      <Path d="M9.4 16.6 A3.8 3.8 0 0 1 14.6 16.6" />
      <Dot x={12} y={19.5} />
    </>
  ),
  streaming_media: (
    <>
      <Rect x={3.5} y={5} width={17} height={12} rx={2} />
      <Path d="M10.3 8.3 L14.5 11 L10.3 13.7 Z" fill="currentColor" />
      <Line x1={8} y1={20.5} x2={16} y2={20.5} />
    </>
  ),
  cookie: (
    <>
      <Path d="M12.5 3.5 A8.5 8.5 0 1 0 20.5 11.5 A3.4 3.4 0 0 1 16.3 8 A3.6 3.6 0 0 1 12.5 3.5 Z" />
      <Dot x={8.5} y={10} />
      <Dot x={13} y={12.5} />
      <Dot x={9.5} y={15.5} />
    </>
  ),
  liquor: (
    <>
      <Path d="M7 4 H17 C17.5 9.5 15.5 13 12 13 C8.5 13 6.5 9.5 7 4 Z" />
      <Line x1={7.1} y1={7.8} x2={16.9} y2={7.8} />
      <Line x1={12} y1={13} x2={12} y2={20} />
      <Line x1={8.5} y1={20} x2={15.5} y2={20} />
    </>
  ),
  dining: (
    <>
      <Path d="M5 3.5 V7.5 A3 3 0 0 0 11 7.5 V3.5" />
      <Line x1={8} y1={3.5} x2={8} y2={20.5} />
      <Path d="M17.5 20.5 V3.5 C15 5 14 8.5 14.3 13.5 H17.5" />
    </>
  ),
  washroom: (
    <>
      <G fill="currentColor" strokeWidth={0.8}>
        <Circle cx={6.5} cy={5} r={1.7} />
        <Path d="M4.2 8.5 H8.8 V14 H7.9 V20 H5.1 V14 H4.2 Z" />
        <Circle cx={17.5} cy={5} r={1.7} />
        <Path d="M16.2 8.5 H18.8 L20.6 15 H18.9 V20 H16.1 V15 H14.4 Z" />
      </G>
      <Line x1={12} y1={3.5} x2={12} y2={20.5} strokeWidth={1.2} />
    </>
  ),
  exit: <Path d="M3.5 12 L10.5 5.5 V9.5 H20 V14.5 H10.5 V18.5 Z" fill="currentColor" />,
  seat_unavailable: <Path d="M6 6 L18 18 M18 6 L6 18" />,
  special_assistance: (
    <>
      <Circle cx={10} cy={4.3} r={1.5} fill="currentColor" />
      <Path d="M10 8.3 V14 H15 L17.3 19 L19.5 18.2" />
      <Line x1={10} y1={10.8} x2={14.5} y2={10.8} />
      <Path d="M7.2 11.6 A4.8 4.8 0 1 0 14 17.4" />
    </>
  ),
  pet: (
    <G fill="currentColor">
      <Path d="M12 12.5 C14.6 12.5 17 15.3 17 17.6 C17 19.6 15.2 20 12 19.3 C8.8 20 7 19.6 7 17.6 C7 15.3 9.4 12.5 12 12.5 Z" />
      <Circle cx={5} cy={11.8} r={1.2} />
      <Circle cx={9.3} cy={6.8} r={1.4} />
      <Circle cx={14.7} cy={6.8} r={1.4} />
      <Circle cx={19} cy={11.8} r={1.2} />
    </G>
  ),
};
