/*
 * Maps names to drawings that are created once, when the module loads, and that take their colour
 * from the `Svg` that `Icon` puts around them. The outlined signs lay lines over `Ring`. The
 * filled ones append the sign to the path of `DISC`, and the `evenodd` rule turns it into a hole,
 * so the background shows through. These have no stroke, since a line around the hole would narrow
 * it; the radius of 9.8 already equals that of `Ring` plus half a line of 1.6.
 */
import { Circle, Line, Path, Polyline } from 'react-native-svg';

import { DISC, Dot, Ring } from './shapes';

/** Arrows, signs, and the marks inside controls, such as the tick of a checkbox. */
export const signs = {
  arrow_back: (
    <>
      <Line x1={4} y1={12} x2={20} y2={12} />
      <Polyline points="11,5 4,12 11,19" />
    </>
  ),
  chevron_down: <Polyline points="6,9 12,15 18,9" />,
  chevron_small_down: <Polyline points="4,8 12,16 20,8" />,
  chevron_small_up: <Polyline points="4,16 12,8 20,16" />,
  chevron_small_right: <Polyline points="8,4 16,12 8,20" />,
  menu: (
    <>
      <Line x1={4} y1={6} x2={20} y2={6} />
      <Line x1={4} y1={12} x2={20} y2={12} />
      <Line x1={4} y1={18} x2={20} y2={18} />
    </>
  ),
  checkmark: <Polyline points="5,12.5 10,17.5 19.5,7" />,
  plus: (
    <>
      <Line x1={12} y1={5} x2={12} y2={19} />
      <Line x1={5} y1={12} x2={19} y2={12} />
    </>
  ),
  close: (
    <>
      <Line x1={6} y1={6} x2={18} y2={18} />
      <Line x1={18} y1={6} x2={6} y2={18} />
    </>
  ),
  close_thick: <Path d="M6 6 L18 18 M18 6 L6 18" strokeWidth={4} />,
  plus_circle: (
    <>
      <Ring />
      <Line x1={12} y1={8} x2={12} y2={16} />
      <Line x1={8} y1={12} x2={16} y2={12} />
    </>
  ),
  minus_circle: (
    <>
      <Ring />
      <Line x1={8} y1={12} x2={16} y2={12} />
    </>
  ),
  checkmark_circle: (
    <>
      <Ring />
      <Polyline points="8,12.3 11,15.3 16.2,9.3" />
    </>
  ),
  checkmark_circle_filled: (
    <Path
      d={`${DISC} M7.3 13 L11 16.7 L17 9.9 L15.5 8.6 L10.9 13.8 L8.7 11.6 Z`}
      fill="currentColor"
      fillRule="evenodd"
      stroke="none"
    />
  ),
  close_circle: (
    <>
      <Ring />
      <Line x1={9} y1={9} x2={15} y2={15} />
      <Line x1={15} y1={9} x2={9} y2={15} />
    </>
  ),
  exclamation_circle: <CircledExclamation />,
  info: (
    <>
      <Ring />
      <Line x1={12} y1={11.5} x2={12} y2={16.5} />
      <Dot x={12} y={8} />
    </>
  ),
  question_mark: (
    <>
      <Ring />
      <Path d="M9.3 9.6 A2.75 2.75 0 1 1 12 13 V13.4" />
      <Dot x={12} y={16.5} />
    </>
  ),
  alert: (
    <>
      <Path d="M12 4 L21 19.5 H3 Z" />
      <Line x1={12} y1={10} x2={12} y2={13.8} />
      <Dot x={12} y={16.7} />
    </>
  ),
  alert_open: <CircledExclamation />,
  alert_closed: (
    <Path
      d={`${DISC} M11 6.5 V13.5 H13 V6.5 Z M11 15.5 V17.5 H13 V15.5 Z`}
      fill="currentColor"
      fillRule="evenodd"
      stroke="none"
    />
  ),
  radio_button: (
    <>
      <Ring />
      <Circle cx={12} cy={12} r={5} fill="currentColor" stroke="none" />
    </>
  ),
  radio_button_outline: <Ring />,
  bundle_star: (
    <Path
      d="M12 3.2 L14.5 9.3 L21 9.8 L16 14 L17.6 20.4 L12 16.9 L6.4 20.4 L8 14 L3 9.8 L9.5 9.3 Z"
      fill="currentColor"
    />
  ),
  refresh: (
    <>
      <Path d="M19.5 12 A7.5 7.5 0 1 1 17 6.4 L19.5 9" />
      <Polyline points="19.5,4.5 19.5,9 15,9" />
    </>
  ),
};

/**
 * Two names share this drawing, `exclamation_circle` and `alert_open`, which differ only in their
 * default colour. A change here alters both.
 */
function CircledExclamation() {
  // The gap above the dot must survive the thicker lines of small icons. At size 12 a line is 3.2
  // units wide, so the stroke ends at 14.1 and the dot begins at 14.4.
  return (
    <>
      <Ring />
      <Line x1={12} y1={7.5} x2={12} y2={12.5} />
      <Dot x={12} y={16} />
    </>
  );
}
