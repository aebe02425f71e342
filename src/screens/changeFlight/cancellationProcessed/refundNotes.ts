/*
 * Builds the notes below a refund as paragraphs of text pieces, some of which open a page or dial
 * the call centre. A sentence with a link is split into numbered parts, so the order of the items
 * is the order of reading. The texts are localized when a function is called, not when the module
 * loads.
 */
import type { TextWithLinksItem } from '@/components';
import { dialCallCentre, openBrowser } from '@/domain/common';
import { localize, type TextKey } from '@/localization';
import { BrowserLink } from '@/model/limits';

type Paragraph = readonly TextWithLinksItem[];

/**
 * Gives a plain piece of text. The callers spread it and add an `action` to turn it into a link.
 */
const toTextItem = (key: TextKey): TextWithLinksItem => ({ text: localize(key) });

/** What the traveller can do if a refund was declined. */
export const getDeclinedRefundNotes = (): Paragraph[] => [
  [toTextItem('cancelFlight.message.refundDeclined.part1')],
  [
    toTextItem('cancelFlight.message.refundDeclined.part2'),
    { ...toTextItem('cancelFlight.message.refundDeclined.part3'), action: dialCallCentre },
    toTextItem('cancelFlight.message.refundDeclined.part4'),
    {
      ...toTextItem('cancelFlight.message.refundDeclined.part5'),
      action: () => openBrowser(BrowserLink.RefundRequestForm),
    },
    toTextItem('cancelFlight.message.refundDeclined.part6'),
  ],
];

export const getRefundNotes = (): Paragraph[] => [
  [toTextItem('cancelFlight.footnote.refundInfo.part1')],
  [toTextItem('cancelFlight.footnote.refundInfo.part2')],
];

export const getTravelCreditNotes = (): Paragraph[] => [
  getWhereToUseNote('cancelFlight.footnote.travelCredit'),
  [
    toTextItem('cancelFlight.footnote.travelCredit.part4'),
    {
      ...toTextItem('cancelFlight.footnote.travelCredit.part5'),
      action: () => openBrowser(BrowserLink.PaymentOptions),
    },
    toTextItem('cancelFlight.footnote.travelCredit.part6'),
  ],
];

export const getPointsNotes = (): Paragraph[] => [
  getWhereToUseNote('cancelFlight.footnote.refundInfo.quilora'),
];

/**
 * Both keys need the same four texts: three parts and a spoken label for the link in the middle.
 * As a `const`, this function exists only once the module has run this far, so the functions above
 * may use it when called later, but not while the module loads.
 */
const getWhereToUseNote = (
  key: 'cancelFlight.footnote.travelCredit' | 'cancelFlight.footnote.refundInfo.quilora',
): Paragraph => [
  toTextItem(`${key}.part1`),
  {
    ...toTextItem(`${key}.part2`),
    accessibilityLabel: localize(`${key}.part2.accessibility`),
    action: () => openBrowser(BrowserLink.FlyBrevan),
  },
  toTextItem(`${key}.part3`),
];
