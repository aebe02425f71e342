import { StaffTravelProductClasses } from '../codes/staffTravel';

/** Numbered as in the reservation system. */
export enum FareApplicationType {
  Route = 0,
  Sector = 1,
  /** The fare of this segment applies to its whole journey. */
  Governing = 2,
}

/** The values are only identifiers. The names that the traveller reads come from the translations. */
export enum FareType {
  Basic = 'Basic Fare',
  Standard = 'Standard Fare',
  Flexible = 'Flexible Fare',
  Wendle = 'Wendle Fare',
  Corvo = 'Corvo Fare',
  Pinnar = 'Pinnar Fare',
  ReAccommodation = 'Re-Accommodation',
  Mixed = 'Mixed Fares',
  Upgraded = 'Upgraded',
  Unavailable = 'Unavailable',
}

export enum ClassOfService {
  Downgrade = 'YD',
  Upgrade = 'YA',
  CrewDeadHeading = 'DH',
}

/** The class that a fare's code stands for. Undefined if the app does not distinguish this class. */
export function getClassOfService(code: string | null | undefined): ClassOfService | undefined {
  switch (code) {
    case ClassOfService.Downgrade:
    case ClassOfService.Upgrade:
      return code;
    case StaffTravelProductClasses.CrewDH:
    case StaffTravelProductClasses.CrewDHZI:
    case StaffTravelProductClasses.CrewDHZQ:
      return ClassOfService.CrewDeadHeading;
    default:
      return undefined;
  }
}

/** Whether a day has a lowest fare to show. Numbered as in the flight-availability service. */
export enum FareAvailability {
  Available = 0,
  None = 1,
  SoldOut = 2,
}
