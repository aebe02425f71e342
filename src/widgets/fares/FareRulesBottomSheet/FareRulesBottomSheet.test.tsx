/*
 * Checks the page built from the fare rules through the attributes of its frame, then switches to
 * the return flight.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { WindowView } from '@/components';
import { noop } from '@/model/utilities';

import { FareRulesBottomSheet } from './FareRulesBottomSheet';

test('the rules are shown as a separate page that runs no scripts and escapes the title', () => {
  // This title would end the title element early if it were inserted unescaped.
  const out = { title: 'Out </title><script>', text: '<b>No refund</b>' };
  const back = { title: 'Back', text: '<table></table>' };
  render(
    <FareRulesBottomSheet departingFlightRules={out} returnFlightRules={back} onDismiss={noop} />,
    { wrapper: WindowView },
  );
  const page = screen.getByTitle(out.title);
  expect(page.getAttribute('sandbox')).not.toMatch(/allow-(scripts|same-origin|top-navigation)/);
  // Parsing the page shows that the title survives escaping unchanged and the rules keep their
  // markup.
  const html = new DOMParser().parseFromString(page.getAttribute('srcdoc') ?? '', 'text/html');
  expect([html.title, html.body.innerHTML.trim()]).toEqual([out.title, out.text]);

  fireEvent.click(screen.getByText('Return'));
  expect(screen.getByTitle(back.title).getAttribute('srcdoc')).toContain(back.text);
});
