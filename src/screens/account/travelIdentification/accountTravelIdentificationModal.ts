/**
 * Names the one message that the travel identification page can show.
 */
export enum AccountTravelIdentificationModal {
  ExpiredPassport,
}
