import type { TextWithLinksItem } from '@/components';
import { dialCallCentre, openBrowser } from '@/hooks/common';
import { localize, type TextKey } from '@/localization';
import { BrowserLink } from '@/model/limits';

type Paragraph = readonly TextWithLinksItem[];

const plain = (key: TextKey): TextWithLinksItem => ({ text: localize(key) });

/** What to do about money that could not be given back. */
export const explainDeclinedRefund = (): Paragraph[] => [
  [plain('cancelFlight.message.refundDeclined.part1')],
  [
    plain('cancelFlight.message.refundDeclined.part2'),
    { ...plain('cancelFlight.message.refundDeclined.part3'), action: dialCallCentre },
    plain('cancelFlight.message.refundDeclined.part4'),
    {
      ...plain('cancelFlight.message.refundDeclined.part5'),
      action: () => openBrowser(BrowserLink.RefundRequestForm),
    },
    plain('cancelFlight.message.refundDeclined.part6'),
  ],
];

export const explainRefund = (): Paragraph[] => [
  [plain('cancelFlight.footnote.refundInfo.part1')],
  [plain('cancelFlight.footnote.refundInfo.part2')],
];

export const explainTravelCredit = (): Paragraph[] => [
  explainWhereToUse('cancelFlight.footnote.travelCredit'),
  [
    plain('cancelFlight.footnote.travelCredit.part4'),
    {
      ...plain('cancelFlight.footnote.travelCredit.part5'),
      action: () => openBrowser(BrowserLink.PaymentOptions),
    },
    plain('cancelFlight.footnote.travelCredit.part6'),
  ],
];

export const explainPoints = (): Paragraph[] => [
  explainWhereToUse('cancelFlight.footnote.refundInfo.quilora'),
];

const explainWhereToUse = (
  key: 'cancelFlight.footnote.travelCredit' | 'cancelFlight.footnote.refundInfo.quilora',
): Paragraph => [
  plain(`${key}.part1`),
  {
    ...plain(`${key}.part2`),
    accessibilityLabel: localize(`${key}.part2.accessibility`),
    action: () => openBrowser(BrowserLink.FlyBrevan),
  },
  plain(`${key}.part3`),
];
