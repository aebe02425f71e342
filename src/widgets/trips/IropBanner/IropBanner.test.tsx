/*
 * Checks that the banner measures its text anew when the message changes, and offers "Read more"
 * once the text is cut off. The test environment does no layout, so a fake `ResizeObserver`
 * reports the changes of size and a fake `offsetHeight` derives heights from the number of
 * characters. The test shows a short message, then a long one, and runs the layout twice after
 * each.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import type { IropInfo } from '@/model/records';

import { IropBanner } from './IropBanner';

/**
 * With these sizes, a text of 281 characters needs 8 lines, or 168, but is shown with 7 lines, or
 * 147.
 */
const LINE_HEIGHT = 21;
const CHARACTERS_IN_LINE = 40;
const LINES_SHOWN = 7;

const flight = { flightNumber: 'QB124', arrivalStationName: 'Halifax' };
const short: IropInfo = { ...flight, kind: 'delayed' };
const long: IropInfo = {
  ...flight,
  kind: 'travelAdvisory',
  reason: 'a winter storm',
  isBrevanJauntra: true,
};

/** Each call of `notify` reports a new size for every observed text. */
class FakeResizeObserver {
  /**
   * Each new observer replaces this function, so a call reaches the observer created last.
   */
  static notify = () => {};
  nodes = new Set<Element>();
  constructor(callback: (entries: { target: Element }[]) => void) {
    FakeResizeObserver.notify = () => callback([...this.nodes].map(target => ({ target })));
  }
  observe = (node: Element) => void this.nodes.add(node);
  unobserve = (node: Element) => void this.nodes.delete(node);
}

function measureLikeABrowser(this: HTMLElement): number {
  const lines = Math.ceil((this.textContent?.length ?? 0) / CHARACTERS_IN_LINE);
  // The ellipsis style marks a text whose number of lines is limited.
  const isLimited = getComputedStyle(this).textOverflow === 'ellipsis';
  return (isLimited ? Math.min(lines, LINES_SHOWN) : lines) * LINE_HEIGHT;
}

test('"Read more" is shown as soon as a short message is replaced by one that is too long', async () => {
  Object.assign(globalThis, { ResizeObserver: FakeResizeObserver });
  jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockImplementation(measureLikeABrowser);
  const layOut = () =>
    act(async () => {
      FakeResizeObserver.notify();
      // Gives work that the report has put off time to run while `act` still waits for state
      // updates.
      await new Promise(resolve => setTimeout(resolve, 1));
    });
  const openIropSheet = jest.fn();

  const { rerender } = render(<IropBanner iropInfo={short} openIropSheet={openIropSheet} />);
  await layOut();
  await layOut();
  expect(screen.queryByRole('button')).toBeNull();

  rerender(<IropBanner iropInfo={long} openIropSheet={openIropSheet} />);
  // The first pass measures the full height without a limit. That sets the limit, and only the
  // second pass can find the smaller height that reveals the button.
  await layOut();
  await layOut();
  fireEvent.click(screen.getByRole('button', { name: 'Read more' }));
  expect(openIropSheet).toHaveBeenCalledTimes(1);
});
