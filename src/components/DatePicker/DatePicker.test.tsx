import { fireEvent, render, screen } from '@testing-library/react';

import { setDeviceTimeZone } from '../../../tests/support/deviceTimeZone';
import { WindowView } from '../Overlay';
import { DatePicker } from './DatePicker';

const chooseDay = (day?: string) => {
  fireEvent.click(screen.getByRole('button', { name: /^Expiry/ }));
  const calendar = screen.getByLabelText<HTMLInputElement>('Expiry', { selector: 'input' });
  const openedOn = calendar.value;
  if (day) fireEvent.change(calendar, { target: { value: day } });
  fireEvent.click(screen.getByText('OK'));
  return openedOn;
};

describe.each(['America/Vancouver', 'Europe/London', 'Asia/Tokyo', 'Pacific/Auckland'])(
  'on a device in %s',
  zone => {
    setDeviceTimeZone(zone);

    test.each([
      ['at the start of a day in UTC', false, () => new Date('2030-01-02T00:00Z')],
      ['at the end of a day in UTC', false, () => new Date('2030-01-02T23:59Z')],
      ["on the device's calendar", true, () => new Date(2030, 0, 2)],
    ])(
      'for a date %s, the calendar opens on the day that the field shows',
      (_which, isLocalDate, getDate) => {
        const onDateSelect = jest.fn();
        render(
          <DatePicker
            placeholder="Expiry"
            selectedDate={getDate()}
            isLocalDate={isLocalDate}
            onDateSelect={onDateSelect}
          />,
          { wrapper: WindowView },
        );
        screen.getByText('2030-01-02');
        expect(chooseDay()).toBe('2030-01-02');
        expectDay(onDateSelect.mock.calls[0][0], 2);
      },
    );

    test('the chosen day is the same on the device and in UTC', () => {
      const onDateSelect = jest.fn();
      render(<DatePicker placeholder="Expiry" onDateSelect={onDateSelect} />, {
        wrapper: WindowView,
      });
      chooseDay('2030-01-31');
      expectDay(onDateSelect.mock.calls[0][0], 31);
    });
  },
);

function expectDay(date: Date, day: number) {
  expect([date.getDate(), date.getUTCDate()]).toEqual([day, day]);
}

test('without a date, the calendar opens within its limits', () => {
  const onDateSelect = jest.fn();
  const maxDate = new Date(2024, 3, 15);
  render(<DatePicker placeholder="Expiry" maxDate={maxDate} onDateSelect={onDateSelect} />, {
    wrapper: WindowView,
  });
  expect(chooseDay()).toBe('2024-04-15');
  expectDay(onDateSelect.mock.calls[0][0], 15);
});

test('cancelling the calendar chooses nothing', () => {
  const onDateSelect = jest.fn();
  render(<DatePicker placeholder="Expiry" onDateSelect={onDateSelect} />, { wrapper: WindowView });
  fireEvent.click(screen.getByRole('button', { name: /^Expiry/ }));
  fireEvent.click(screen.getByText('Cancel'));
  expect(onDateSelect).not.toHaveBeenCalled();
});
