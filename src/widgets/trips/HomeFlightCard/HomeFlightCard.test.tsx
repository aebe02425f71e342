import { fireEvent, render, screen } from '@testing-library/react';

import { makeHomeCard } from '../../../../tests/support/flightCards';
import { HomeFlightCard } from './HomeFlightCard';

test.each(['loading', 'error'])('a card leads to the boarding pass in the state "%s"', state => {
  const openPass = jest.fn();
  render(
    <HomeFlightCard
      cardData={makeHomeCard({ showBoardingPass: true, canViewBoardingPass: true, [state]: true })}
      onBoardingPassTap={openPass}
      onManageBooking={() => {}}
      onCheckIn={() => {}}
      onSeeDetails={() => {}}
      onRefresh={() => {}}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Boarding Pass' }));
  expect(openPass).toHaveBeenCalled();
});
