import { fireEvent, render, screen } from '@testing-library/react';

import { makeHomeCard } from '../../../../tests/support/flightCards';
import { HomeFlightCard } from './HomeFlightCard';

test.each(['loading', 'error'])(
  'in the state "%s", the card still opens the boarding pass',
  state => {
    const openPass = jest.fn();
    render(
      <HomeFlightCard
        cardData={makeHomeCard({
          showBoardingPass: true,
          canViewBoardingPass: true,
          [state]: true,
        })}
        onBoardingPassTap={openPass}
        onManageBooking={() => {}}
        onCheckIn={() => {}}
        onSeeDetails={() => {}}
        onRefresh={() => {}}
      />,
    );
    fireEvent.click(screen.getByRole('button', { name: 'Boarding Pass' }));
    expect(openPass).toHaveBeenCalled();
  },
);
