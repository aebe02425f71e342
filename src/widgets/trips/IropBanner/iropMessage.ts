/*
 * Builds the texts about a changed trip as plain data, without styles or callbacks.
 * `getIropMessage` chooses a builder by the kind of change, and cancellations and delays share
 * `buildDisruptionParagraphs`. Paragraphs consist of pieces, so that a part of a sentence can be a
 * link; a link is only a name, for which `IropSheet` supplies the action. A missing reason,
 * category or time takes its line or paragraph away with it. Nothing is kept between calls, so
 * each call looks up its texts again.
 */
import { localize } from '@/localization';
import { DateFormatVariant, getDateAndTime, getFormattedDate } from '@/model/dates';
import type { IropInfo } from '@/model/records';

export interface IropMessage {
  /**
   * Heads the sheet, and begins the banner if there is no headline.
   */
  title: string;
  /** Says what has happened to which flight. */
  headline?: string;
  /**
   * The order matters: the banner limits its lines, so it cuts off the last paragraphs first.
   */
  paragraphs: readonly IropParagraph[];
}

interface IropParagraph {
  title?: string;
  /**
   * The banner puts the pieces together without a separator, so the texts themselves must contain
   * the spaces between them.
   */
  pieces: readonly { text: string; link?: IropLink }[];
  /**
   * Changes only the style in the sheet. The banner shows a footnote like other text.
   */
  isFootnote?: boolean;
}

/**
 * Each name is also the name of a callback prop of `IropSheet`, so renaming one here renames that
 * prop.
 */
export type IropLink = 'callBrevanJauntra' | 'openRefundRequestFormURL';

/**
 * Picks the member of the union that has this kind, so that a builder can read fields which the
 * other kinds lack.
 */
type InfoOf<Kind extends IropInfo['kind']> = Extract<IropInfo, { kind: Kind }>;

/** Builds the message that `IropSheet` shows in full, and of which `IropBanner` shows the beginning. */
export function getIropMessage(info: IropInfo): IropMessage {
  // There is no default case, so with strict null checks the compiler reports a new kind that has
  // no message yet.
  switch (info.kind) {
    case 'travelAdvisory':
      return buildAdvisoryMessage(info);
    case 'rebooked':
      return buildRebookingMessage(info);
    case 'cancelled':
      return {
        title: localize('bookingDetails.irop.cancelled.bottomSheetTitle'),
        headline: localize('bookingDetails.irop.cancelled.title', {
          flightNumber: info.flightNumber,
          city: info.arrivalStationName,
        }),
        paragraphs: buildDisruptionParagraphs(info, [
          buildParagraph(localize('bookingDetails.irop.cancelled.body')),
        ]),
      };
    case 'delayed':
      return {
        title: localize('bookingDetails.irop.delayed.bottomSheetTitle'),
        headline: getDelayHeadline(info),
        paragraphs: buildDisruptionParagraphs(info),
      };
  }
}

const buildParagraph = (text: string): IropParagraph => ({ pieces: [{ text }] });

function buildAdvisoryMessage(info: InfoOf<'travelAdvisory'>): IropMessage {
  const { reason, isBrevanJauntra, flightNumber, arrivalStationName: city } = info;
  // This text is built even if `reason` is missing, but then it does not get into the paragraphs.
  const warning = isBrevanJauntra
    ? localize('bookingDetails.irop.travelAdvisory.brevanJauntra.body', {
        reason,
        flightNumber,
        city,
      })
    : localize('bookingDetails.irop.travelAdvisory.body', { reason, city });
  // The version with a link has three pieces, because only the middle one can be pressed.
  const offer: IropParagraph = isBrevanJauntra
    ? {
        pieces: [
          { text: localize('bookingDetails.irop.travelAdvisory.brevanJauntra.body2.part1') },
          {
            text: localize('bookingDetails.irop.travelAdvisory.brevanJauntra.body2.part2'),
            link: 'callBrevanJauntra',
          },
          { text: localize('bookingDetails.irop.travelAdvisory.brevanJauntra.body2.part3') },
        ],
      }
    : buildParagraph(localize('bookingDetails.irop.travelAdvisory.body2'));
  return {
    title: isBrevanJauntra
      ? localize('bookingDetails.irop.travelAdvisory.brevanJauntra.title')
      : localize('bookingDetails.irop.travelAdvisory.title'),
    // The warning begins with "Due to" and the reason, so it makes no sense without a reason.
    paragraphs: reason ? [buildParagraph(warning), offer] : [offer],
  };
}

function buildRebookingMessage(info: InfoOf<'rebooked'>): IropMessage {
  const { originalDepartureTime, isIropDowngrade } = info;
  // `flightNumber` is the flight the traveller is on now. The cancelled one is in
  // `originalFlightNumber` and appears only in the headline.
  const newFlight = {
    flightNumber: info.flightNumber,
    date: getDateAndTime(localize, info.departureTime),
  };
  // The headline names the date of the original flight, so it is undefined if that date is
  // unknown. The banner then begins with the title.
  return {
    title: localize('bookingDetails.irop.rebooked.bottomSheetTitle'),
    headline:
      originalDepartureTime &&
      localize('bookingDetails.irop.rebooked.title', {
        flightNumber: info.originalFlightNumber ?? '',
        city: info.arrivalStationName,
        date: getDateAndTime(localize, originalDepartureTime),
      }),
    paragraphs: [
      ...(isIropDowngrade
        ? [
            buildParagraph(localize('bookingDetails.irop.rebooked.iropDowngrade.body', newFlight)),
            ...buildDowngradeParagraphs(),
          ]
        : [buildParagraph(localize('bookingDetails.irop.rebooked.body', newFlight))]),
      {
        title: localize('bookingDetails.irop.rebooked.torontoMessage.title'),
        ...buildParagraph(localize('bookingDetails.irop.rebooked.torontoMessage.body')),
      },
    ],
  };
}

/**
 * As a function, this looks up the texts whenever a message is built. A constant would look them
 * up just once, when the module is loaded.
 */
const buildDowngradeParagraphs = (): IropParagraph[] => [
  {
    title: localize('bookingDetails.irop.rebooked.iropDowngradeDetails.title1'),
    ...buildParagraph(localize('bookingDetails.irop.rebooked.iropDowngradeDetails.body1')),
  },
  {
    title: localize('bookingDetails.irop.rebooked.iropDowngradeDetails.title2'),
    pieces: [
      { text: localize('bookingDetails.irop.rebooked.iropDowngradeDetails.body2.part1') },
      {
        text: localize('bookingDetails.irop.rebooked.iropDowngradeDetails.body2.part2'),
        link: 'openRefundRequestFormURL',
      },
      { text: localize('bookingDetails.irop.rebooked.iropDowngradeDetails.body2.part3') },
    ],
  },
  {
    title: localize('bookingDetails.irop.rebooked.iropDowngradeDetails.title3'),
    ...buildParagraph(localize('bookingDetails.irop.rebooked.iropDowngradeDetails.body3')),
  },
];

function getDelayHeadline({
  flightNumber,
  arrivalStationName: city,
  departureTime,
}: InfoOf<'delayed'>) {
  // An unknown time becomes an empty text, which the last step treats as false. With 7:00am, the
  // headline keeps both of its lines: the delay of the flight and "NEW departure time: 7:00am."
  const time = departureTime ? getFormattedDate(departureTime, DateFormatVariant.Hour) : '';
  const headline = localize('bookingDetails.irop.delayed.title', { flightNumber, city, time });
  // The second line only contains the time, so it is left out if the time is unknown.
  return time ? headline : headline.split('\n')[0];
}

/**
 * The reason and the category of a disruption as far as they are known, then the paragraphs of `help`, then a footnote about the
 * reason.
 */
function buildDisruptionParagraphs(
  { reason, category }: InfoOf<'cancelled' | 'delayed'>,
  help: readonly IropParagraph[] = [],
): IropParagraph[] {
  // The known causes share one paragraph, each on its own line. With the reason "Weather" and no
  // category, the filter removes the empty entry, so that "Reason*: Weather" is not followed by an
  // empty line.
  const causes = [
    reason && localize('bookingDetails.irop.cancelledDelayed.reason', { reason }),
    category && localize('bookingDetails.irop.cancelledDelayed.category', { category }),
  ].filter(Boolean);
  // The reason has an asterisk, which refers to this footnote.
  const footnote = buildParagraph(localize('bookingDetails.irop.cancelledDelayed.disclaimer'));
  // Without a reason, a category and `help`, the list is empty and the message consists of its
  // headline. A category alone gives a paragraph but no footnote.
  return [
    ...(causes.length > 0 ? [buildParagraph(causes.join('\n'))] : []),
    ...help,
    ...(reason ? [{ ...footnote, isFootnote: true }] : []),
  ];
}
