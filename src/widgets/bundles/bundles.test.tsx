import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { WindowView } from '@/components';
import { AmountCurrencyVariant } from '@/model/amounts';
import { BundleItemIconType, BundleType } from '@/model/enumerations';

import { BundleCard } from './BundleCard';
import type { BundleOffer } from '@/model/records';
import { BundleSelectionSheet } from './BundleSelectionSheet';

const makeBundle = (own: Partial<BundleOffer> = {}): BundleOffer => ({
  code: 'SB05',
  type: BundleType.PlusBindle,
  baseAmount: 60,
  taxAmount: 4,
  unbundledPrice: 70,
  items: [],
  passengers: [],
  ...own,
});

const actions = {
  onTooltipPress: jest.fn(),
  onPassengerSelect: jest.fn(),
  onPassengerUnselect: jest.fn(),
  onPassengerDisabled: jest.fn(),
  onPassengerPurchased: jest.fn(),
};

beforeEach(() => jest.clearAllMocks());

const renderCard = (own: Partial<BundleOffer>) =>
  render(<BundleCard {...makeBundle(own)} {...actions} currencyCode={AmountCurrencyVariant.CAD} />);

test.each<[base: number, tax: number, unbundled: number, shown: (string | undefined)[]]>([
  [1000, 4.6, 1078, ['$1,004.60', '$1,078', 'Save $73 CAD']],
  [10, 0.4, 17.4, ['$10.40', '$17.40', 'Save $7 CAD']], // although it is calculated as 6.999…
  [60, 4, 64.99, ['$64', '$64.99', undefined]],
  [60, 4, 0, ['$64', undefined, undefined]],
])(
  'the card shows the right prices and savings of a bundle for %d and %d tax instead of %d',
  (baseAmount, taxAmount, unbundledPrice, shown) => {
    renderCard({ baseAmount, taxAmount, unbundledPrice });
    const texts = [
      screen.getByLabelText(/^Bundle price: /),
      screen.queryByLabelText(/^Original price: /),
      screen.queryByText(/^Save/),
    ];
    expect(texts.map(text => text?.textContent)).toEqual(shown);
  },
);

const FAY = { key: 'fay', name: 'Fay Reed', selected: false, purchased: false, disabled: false };

test.each<[Partial<typeof FAY>, string, keyof typeof actions, string[]]>([
  [{}, 'Unselected', 'onPassengerSelect', ['fay', 'SB05']],
  [{ selected: true }, 'Selected', 'onPassengerUnselect', ['fay']],
  [{ selected: true, disabled: true }, 'Disabled', 'onPassengerDisabled', []],
  [{ selected: true, purchased: true }, 'Pre-selected', 'onPassengerPurchased', []],
])('pressing a passenger with %j, read out as "%s", calls %s', (flags, state, action, given) => {
  renderCard({ passengers: [{ ...FAY, ...flags }] });
  fireEvent.click(screen.getByRole('button', { name: `Fay Reed, ${state}` }));
  const calls = Object.entries(actions).flatMap(([name, { mock }]) =>
    mock.calls.map((call: unknown[]) => [name, ...call]),
  );
  expect(calls).toEqual([[action, ...given]]);
});

test('the sheet opens with the given bundle, even if another one has the same type', () => {
  const makeDescribedBundle = (code: string, description: string) =>
    makeBundle({
      code,
      items: [{ name: 'Seat', description, iconType: BundleItemIconType.Seat }],
    });
  const first = makeDescribedBundle('SB02', 'In **row 8**.<br><u>Yours</u>.');
  const second = makeDescribedBundle('SB05', 'In row 9.');
  function Sheet() {
    const [current, setCurrent] = useState(second);
    return (
      <BundleSelectionSheet
        bundles={[first, second]}
        // An equal bundle but not the same object, as after the booking was read again.
        currentBundle={{ ...current }}
        setCurrentBundle={setCurrent}
        onDismiss={jest.fn()}
      />
    );
  }
  render(<Sheet />, { wrapper: WindowView });
  const getSelection = () =>
    screen.getAllByRole('switch').map(tab => tab.getAttribute('aria-checked'));
  expect(getSelection()).toEqual(['false', 'true']);
  screen.getByText('In row 9.');

  fireEvent.click(screen.getAllByRole('switch')[0]!);
  expect(getSelection()).toEqual(['true', 'false']);
  expect(screen.getByText('Seat').nextSibling?.textContent).toBe('In row 8.\nYours.');
});
