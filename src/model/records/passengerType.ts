/** The ages, in years, of a passenger type. An absent bound sets no limit. */
export interface PassengerTypeAgeRange {
  passengerTypeCode?: string;
  minimumAge?: number;
  maximumAge?: number;
}
