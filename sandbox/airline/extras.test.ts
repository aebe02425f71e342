/** @jest-environment node */
import { createWorld } from '../createWorld';
import { balanceOf } from './amounts';
import type { Booking, Segment } from './booking';
import { releaseSeat, takeSeat } from './seats';
import { addBundle, addSsr, removeBundle, removeSsr } from './ssrs';

type Change = (booking: Booking, segment: Segment) => void;

const CHANGES: [name: string, price: number, add: Change, remove: Change][] = [
  [
    'a seat, chosen twice',
    15.82,
    (booking, segment) => {
      takeSeat(booking, segment, 'P-1', '7C');
      takeSeat(booking, segment, 'P-1', '20A');
    },
    (booking, segment) => releaseSeat(booking, segment, 'P-1'),
  ],
  [
    'a bag',
    40.68,
    (booking, segment) => addSsr(booking, segment, 'P-1', '1BAG'),
    (booking, segment) => removeSsr(booking, segment.passengers[0]?.ssrs[0]?.ssrKey ?? ''),
  ],
  [
    'a bundle in place of another',
    89.27,
    (booking, segment) => {
      addBundle(booking, segment, 'P-1', 'SB02');
      addBundle(booking, segment, 'P-1', 'SB04');
    },
    (booking, segment) => removeBundle(booking, segment, 'P-1'),
  ],
];

test.each(CHANGES)('%s is owed, and no longer when it is given back', (_, price, add, remove) => {
  const booking = createWorld().bookings.get('ONTIME');
  const segment = booking?.journeys[0]?.segments[0];
  if (!booking || !segment) throw new Error('The story ONTIME is gone');

  add(booking, segment);
  expect(balanceOf(booking).balanceDue).toBe(price);
  remove(booking, segment);
  expect(balanceOf(booking).balanceDue).toBe(0);
  expect(segment.passengers[0]).toMatchObject({ seat: null, ssrs: [], bundleCode: null });
});
