/** The sheets that explain what a number is for. */
export enum CheckInPersonalInfoModal {
  QuiloraSheet = 'quiloraSheet',
  KnownTravellerSheet = 'knownTravellerSheet',
  CanadianKnownTravellerSheet = 'canadianKnownTravellerSheet',
}
