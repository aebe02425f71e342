/*
 * Draws status badges, membership badges and cards, and a travel advisory banner from fixed lists.
 * The blocks have no state, and their callbacks do nothing.
 */
import { BrevanProgramLevel, FlightStatus } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import { MembershipCard, QuiloraBadge } from '@/widgets/member';
import { StatusBadge, TravelAdvisoryBanner } from '@/widgets/trips';

import { Block } from '../Block';

/**
 * Each status is also the React key of its badge, so a status may be listed only once.
 */
const STATUSES = [
  FlightStatus.Early,
  FlightStatus.Arrived,
  FlightStatus.OtherAirline,
  FlightStatus.SeeDetails,
  FlightStatus.Pending,
  FlightStatus.Cancelling,
];

/**
 * Feeds both the badges and the membership cards, so a level added here appears in both blocks, in
 * this order. As the levels serve as keys, they must be distinct too.
 */
const TIERS = [
  BrevanProgramLevel.Basic,
  BrevanProgramLevel.Tovin,
  BrevanProgramLevel.Kaddo,
  BrevanProgramLevel.Merrow,
  BrevanProgramLevel.Zalen,
];

export const StatusBadges = () => (
  <Block title="Status Badge" look="leftAligned">
    {STATUSES.map(status => (
      <StatusBadge key={status} status={status} />
    ))}
  </Block>
);

export const QuiloraBadges = () => (
  <Block title="Quilora Badge" look="leftAligned">
    {TIERS.map(tier => (
      <QuiloraBadge key={tier} programLevel={tier} navigateToQuilora={noop} />
    ))}
  </Block>
);

export const MembershipCards = () => (
  <Block title="Membership Card">
    {TIERS.map(tier => (
      <MembershipCard
        key={tier}
        programLevel={tier}
        quiloraNumber="1234567890"
        onBadgePress={noop}
        onQuiloraNumberPress={noop}
      />
    ))}
  </Block>
);

/**
 * One advisory is new and the other is not, so the banner gets both cases. Their ids differ, which
 * keeps the two entries distinguishable.
 */
const ADVISORIES = [
  {
    id: '0',
    title: 'Weather advisory',
    description: 'A weather advisory has been issued for your upcoming trip',
    alertType: 2,
    isNew: true,
  },
  {
    id: '1',
    title: 'Prepare for Travel',
    description: 'Review the latest travel requirements',
    alertType: 6,
    isNew: false,
  },
];

/**
 * Unlike the blocks above, this one passes the whole list to a single banner instead of drawing
 * one per entry.
 */
export const TravelAdvisories = () => (
  <Block title="Travel Advisory" look="white">
    <TravelAdvisoryBanner
      travelAdvisories={ADVISORIES}
      generalTravelAlertType={0}
      openTravelAdvisoryLink={noop}
    />
  </Block>
);
