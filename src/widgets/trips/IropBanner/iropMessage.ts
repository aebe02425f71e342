import { localize } from '@/localization';
import { DateFormatVariant, getDateAndTime, getFormattedDate } from '@/model/dates';
import type { IropInfo } from '@/model/records';

export interface IropMessage {
  title: string;
  /** What has happened to which flight. */
  headline?: string;
  paragraphs: readonly IropParagraph[];
}

interface IropParagraph {
  title?: string;
  pieces: readonly { text: string; link?: IropLink }[];
  isFootnote?: boolean;
}

export type IropLink = 'callBrevanJauntra' | 'openRefundRequestFormURL';

type InfoOf<Kind extends IropInfo['kind']> = Extract<IropInfo, { kind: Kind }>;

/** What the banner begins to tell, and the sheet tells in full. */
export function getIropMessage(info: IropInfo): IropMessage {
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
  const warning = isBrevanJauntra
    ? localize('bookingDetails.irop.travelAdvisory.brevanJauntra.body', {
        reason,
        flightNumber,
        city,
      })
    : localize('bookingDetails.irop.travelAdvisory.body', { reason, city });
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
    // The warning begins with its reason, and makes no sentence without one.
    paragraphs: reason ? [buildParagraph(warning), offer] : [offer],
  };
}

function buildRebookingMessage(info: InfoOf<'rebooked'>): IropMessage {
  const { originalDepartureTime, isIropDowngrade } = info;
  const newFlight = {
    flightNumber: info.flightNumber,
    date: getDateAndTime(localize, info.departureTime),
  };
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
  const time = departureTime ? getFormattedDate(departureTime, DateFormatVariant.Hour) : '';
  const headline = localize('bookingDetails.irop.delayed.title', { flightNumber, city, time });
  // The second line is about the time alone.
  return time ? headline : headline.split('\n')[0];
}

/** Why it happened, as far as that is known, around what is done about it. */
function buildDisruptionParagraphs(
  { reason, category }: InfoOf<'cancelled' | 'delayed'>,
  help: readonly IropParagraph[] = [],
): IropParagraph[] {
  const causes = [
    reason && localize('bookingDetails.irop.cancelledDelayed.reason', { reason }),
    category && localize('bookingDetails.irop.cancelledDelayed.category', { category }),
  ].filter(Boolean);
  // The footnote belongs to the asterisk of the reason.
  const footnote = buildParagraph(localize('bookingDetails.irop.cancelledDelayed.disclaimer'));
  return [
    ...(causes.length > 0 ? [buildParagraph(causes.join('\n'))] : []),
    ...help,
    ...(reason ? [{ ...footnote, isFootnote: true }] : []),
  ];
}
