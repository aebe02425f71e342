/*
 * Maps names to drawings for `Icon`, several of which reuse one outline of a plane, turned, shrunk
 * or filled. A filled variant either inherits its fill from a group or cuts its details out of a
 * single path with the `evenodd` rule. A hole has to belong to the path that it cuts, so
 * `airplane_ticket_filled` contains a small plane of its own, and a change to `PLANE` does not
 * reach it.
 */
import { Circle, G, Line, Path, Polyline, Rect } from 'react-native-svg';

import { DISC, Ring } from './shapes';

/**
 * The nose points right and the shape is symmetrical about y = 12. Since y grows downwards, a
 * rotation of -28 lifts the nose for a departure and 28 lowers it for an arrival. On the ticket,
 * half the size plus a shift of 6 keeps the centre at 12. The constant must stay above `travel`,
 * which reads it while the module loads.
 */
const PLANE =
  'M21.5 12 C21.5 10.9 20.4 10.2 19 10.2 H15 L10.5 3.5 H8.3 L10.3 10.2 H6.3 L4.5 8 H2.7 L3.7 12 ' +
  'L2.7 16 H4.5 L6.3 13.8 H10.3 L8.3 20.5 H10.5 L15 13.8 H19 C20.4 13.8 21.5 13.1 21.5 12 Z';

/** The journey: planes, times, seats, bags and tickets. */
export const travel = {
  plane_horizontal: <Path d={PLANE} />,
  plane_horizontal_filled: <Path d={PLANE} fill="currentColor" />,
  flight_depart: (
    <>
      <G transform="translate(3.2, 2.5) rotate(-28, 9, 8) scale(0.75)">
        <Path d={PLANE} fill="currentColor" />
      </G>
      <Line x1={4} y1={20.5} x2={20} y2={20.5} />
    </>
  ),
  flight_arrival: (
    <>
      <G transform="translate(3.2, 3.5) rotate(28, 9, 8) scale(0.75)">
        <Path d={PLANE} fill="currentColor" />
      </G>
      <Line x1={4} y1={20.5} x2={20} y2={20.5} />
    </>
  ),
  clock: (
    <>
      <Ring />
      <Polyline points="12,7 12,12 15.5,14" />
    </>
  ),
  clock_filled: (
    <Path
      d={`${DISC} M11 6.5 V12.8 L15 15.2 L16 13.5 L13 11.7 V6.5 Z`}
      fill="currentColor"
      fillRule="evenodd"
      stroke="none"
    />
  ),
  alarm_clock: (
    <>
      <Circle cx={12} cy={13} r={7.5} />
      <Polyline points="12,9 12,13 14.8,14.8" />
      <Line x1={3.5} y1={6.5} x2={6.5} y2={3.8} />
      <Line x1={20.5} y1={6.5} x2={17.5} y2={3.8} />
    </>
  ),
  bag: (
    <>
      <Rect x={6} y={8} width={12} height={11} rx={2.5} />
      <Path d="M9.5 8 V3.5 H14.5 V8" />
      <Path d="M10 11.5 V15.5 M14 11.5 V15.5" />
      <Path d="M8.7 19 V21 M15.3 19 V21" />
    </>
  ),
  bag_filled: (
    <>
      <Path
        d="M8.5 7.2 H15.5 A3.3 3.3 0 0 1 18.8 10.5 V16.5 A3.3 3.3 0 0 1 15.5 19.8 H8.5 A3.3 3.3 0 0 1 5.2 16.5 V10.5 A3.3 3.3 0 0 1 8.5 7.2 Z M9.1 11 V16 H10.9 V11 Z M13.1 11 V16 H14.9 V11 Z"
        fill="currentColor"
        fillRule="evenodd"
        stroke="none"
      />
      <Path d="M9.5 8 V3.5 H14.5 V8" />
      <Path d="M8.7 19 V21 M15.3 19 V21" />
    </>
  ),
  seat: <Seat />,
  seat_filled: (
    <G fill="currentColor">
      <Seat />
    </G>
  ),
  airplane_ticket: (
    <>
      <Path d="M5 5.5 H19 A2 2 0 0 1 21 7.5 V9.5 A2.5 2.5 0 0 0 21 14.5 V16.5 A2 2 0 0 1 19 18.5 H5 A2 2 0 0 1 3 16.5 V14.5 A2.5 2.5 0 0 0 3 9.5 V7.5 A2 2 0 0 1 5 5.5 Z" />
      <G transform="translate(6, 6) scale(0.5)">
        <Path d={PLANE} fill="currentColor" />
      </G>
    </>
  ),
  airplane_ticket_filled: (
    <Path
      d="M5 4.7 H19 A2.8 2.8 0 0 1 21.8 7.5 V10.2 A1.8 1.8 0 0 0 21.8 13.8 V16.5 A2.8 2.8 0 0 1 19 19.3 H5 A2.8 2.8 0 0 1 2.2 16.5 V13.8 A1.8 1.8 0 0 0 2.2 10.2 V7.5 A2.8 2.8 0 0 1 5 4.7 Z M17.5 12 C17.5 11.4 16.9 11 16.1 11 H13.7 L11.1 7.1 H9.9 L11 11 H8.7 L7.7 9.7 H6.6 L7.2 12 L6.6 14.3 H7.7 L8.7 13 H11 L9.9 16.9 H11.1 L13.7 13 H16.1 C16.9 13 17.5 12.6 17.5 12 Z"
      fill="currentColor"
      fillRule="evenodd"
      stroke="none"
    />
  ),
};

/**
 * The fill is left to the caller, so that `seat` stays an outline and `seat_filled` becomes solid.
 */
function Seat() {
  // Only the first path encloses an area. The other two consist of straight open lines, so an
  // inherited fill does not change them.
  return (
    <>
      <Path d="M5 5.2 A1.8 1.8 0 0 1 8.5 4.5 L10.4 12 H17 A2 2 0 0 1 17 16 H9.5 A2.5 2.5 0 0 1 7 14 Z" />
      <Polyline points="12.5,8.5 17,8.5" />
      <Path d="M13 16 V20 M9 20 H17" />
    </>
  );
}
