/*
 * Checks the passenger bar through what the user perceives. The first table covers the badge and
 * the heading label, the second the checkbox with its changes and the explanation button.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { PassengerType } from '@/model/enumerations';

import { PassengerDetailsBar, type PassengerDetailsBarProps } from './PassengerDetailsBar';

const { Adult, LapInfant, AdultWithLapInfant } = PassengerType;

// Each row overrides the defaults below, a passenger with number 3 and type Adult. A lap infant
// has the badge 'INF' instead of a number, and a passenger without a name is announced by number.
test.each<[Partial<PassengerDetailsBarProps>, badge: string, label: string]>([
  [{ firstName: 'Fay', lastName: 'Reed' }, '3', 'Passenger Fay Reed, Adult'],
  [
    { firstName: 'Fay', lapInfantFirstName: 'Ivy', passengerType: AdultWithLapInfant },
    '3+',
    'Passenger Fay + Ivy, Adult + Lap Infant',
  ],
  [{ lastName: 'Reed', passengerType: LapInfant }, 'INF', 'Passenger Reed, Lap Infant'],
  [{ quiloraNumber: '1234567890' }, '3', 'Passenger 3, Adult, Quilora number, 1 2 3 4 5 6 7 8 9 0'],
])('%o is shown with the badge "%s", and read out as "%s"', (passenger, badge, label) => {
  render(<PassengerDetailsBar passengerNumber={3} passengerType={Adult} {...passenger} />);
  screen.getByRole('heading', { name: `Heading level 2, ${label}`, level: 2 });
  screen.getByText(badge);
});

// The columns are the case, the extra props, the initial state, the values reported after two
// clicks, and the number of explanations. A selected passenger reports false and then true; a
// fixed one reports nothing.
test.each([
  ['who can check in', {}, true, [false, true], 0],
  ['who is not selected at first', { isInitiallySelected: false }, false, [true, false], 0],
  ['who is checked in', { checkedIn: true, availableForCheckIn: false }, true, [], 0],
  ['who must see an agent', { availableForCheckIn: false }, false, [], 1],
])(
  'the checkbox has the right state for a passenger %s',
  (_who, passenger, isSelected, changes, explanations) => {
    const onSelectionChange = jest.fn();
    const onTooltipPress = jest.fn();
    render(
      <PassengerDetailsBar
        passengerNumber={1}
        passengerType={Adult}
        onSelectionChange={onSelectionChange}
        onTooltipPress={onTooltipPress}
        {...passenger}
      />,
    );
    const row = screen.getByRole('checkbox', { name: /^Passenger 1/, checked: isSelected });
    fireEvent.click(row);
    fireEvent.click(row);
    expect(onSelectionChange.mock.calls.flat()).toEqual(changes);

    // `queryAllByRole` returns an empty array if there is no button, so the same lines also prove
    // that no explanation is offered.
    const information = screen.queryAllByRole('button', { name: 'Information' });
    for (const button of information) fireEvent.click(button);
    expect(onTooltipPress).toHaveBeenCalledTimes(explanations);
    // The explanation button must stay outside the checkbox, where screen readers can reach it.
    expect(row.querySelector('button, [role=button]')).toBeNull();
  },
);
