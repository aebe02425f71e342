/*
 * Declares the two queries that read a saved booking by its record locator and a passenger's name.
 * Both ask for the same root field, `bookingsv2`, and share the types of their variables and their
 * response; they differ only in how much they select. Each text goes through `operation`, which
 * registers it when this module loads and parses it when its definitions are first read.
 * Passengers, contacts and passenger segments are selected as lists of `key` and `value` pairs,
 * while a REST retrieval returns them as objects with those keys as member names.
 */
import type { BookingSource } from '@/cache';

import { operation } from './registry';

/**
 * The member names are sent as they are and must equal the names after the dollar signs in both
 * queries. Each is declared as `String!`, so the service rejects an operation in which one of them
 * is missing or null. The values are also part of the key by which `reservationLink` shares
 * pending reads, so "Reed" and "REED" count as two different reads.
 */
export interface BookingQueryVariables {
  recordLocator: string;
  /** The names of any passenger in the booking. */
  firstName: string;
  /**
   * Both names are needed here, unlike in the REST retrieval that the operations test uses, which
   * sends only the record locator and the last name.
   */
  lastName: string;
}

/**
 * The type is written by hand and not derived from the query texts. If a field is removed from a
 * selection, code that reads it still compiles and finds it undefined at run time. It also doesn't
 * tell which query filled it: after `GetBookingPassengerSeats`, only the journeys with their
 * segment keys and seat designators are there.
 */
export interface BookingQueryData {
  /**
   * The name must equal the root field of the queries, because neither gives it an alias. Null is
   * a possible answer even without an error, so check for it before reading the booking.
   */
  bookingsv2: BookingSource | null;
}

/** The saved booking, independent of what the session has retrieved and changed. */
export const GetBookings = operation<BookingQueryData, BookingQueryVariables>(/* GraphQL */ `
  query GetBooking($firstName: String!, $lastName: String!, $recordLocator: String!) {
    bookingsv2(
      request: { firstName: $firstName, lastName: $lastName, recordLocator: $recordLocator }
    ) {
      recordLocator
      currencyCode
      breakdown {
        balanceDue
        totalPoints
      }
      passengers {
        key
        value {
          passengerKey
          customerNumber
          fees {
            code
            flightReference
            isConfirmed
            serviceCharges {
              amount
              code
              detail
              type
              currencyCode
            }
            type
            note
            passengerFeeKey
          }
          program {
            levelCode
          }
          name {
            first
            middle
            last
          }
          passengerTypeCode
          info {
            gender
            dateOfBirth
          }
          infant {
            dateOfBirth
            gender
            name {
              first
              middle
              last
            }
            travelDocuments {
              documentTypeCode
              issuedByCode
              birthCountry
              nationality
              expirationDate
              number
              issuedDate
              passengerTravelDocumentKey
              name {
                first
                middle
                last
              }
            }
          }
          addresses {
            lineOne
            lineTwo
            lineThree
            countryCode
            provinceState
            city
            postalCode
          }
          travelDocuments {
            documentTypeCode
            issuedByCode
            birthCountry
            nationality
            expirationDate
            number
            issuedDate
            passengerTravelDocumentKey
            name {
              first
              middle
              last
            }
          }
        }
      }
      contacts {
        key
        value {
          contactTypeCode
          emailAddress
          name {
            first
            last
          }
          phoneNumbers {
            type
            number
          }
        }
      }
      journeys {
        designator {
          destination
          origin
          arrival
          departure
        }
        segments {
          designator {
            destination
            origin
            arrival
            departure
          }
          fares {
            fareApplicationType
            productClass
            classOfService
          }
          identifier {
            identifier
            carrierCode
          }
          passengerSegment {
            key
            value {
              passengerKey
              liftStatus
              ssrs {
                note
                count
                inBundle
                ssrCode
                passengerKey
                ssrNumber
                ssrKey
                feeCode
                market {
                  destination
                  origin
                  departureDate
                  identifier {
                    identifier
                    carrierCode
                  }
                }
              }
              seats {
                unitKey
                passengerKey
                arrivalStation
                compartmentDesignator
                departureStation
                unitDesignator
                isPending
                crossReferenceSeatingPreference
              }
            }
          }
          externalIdentifier {
            carrierCode
          }
          segmentKey
          segmentType
          isConfirming
          isStandby
          international
          flightReference
          changeReasonCode
          legs {
            legKey
            designator {
              destination
              origin
              arrival
              departure
            }
            legInfo {
              departureTerminal
              arrivalTerminal
              operatingCarrier
            }
          }
        }
        journeyKey
      }
      comments {
        text
      }
    }
  }
`);

/** Only the seats of the saved booking, to check whether all passengers have one. */
export const GetBookingPassengerSeats = operation<BookingQueryData, BookingQueryVariables>(
  /* GraphQL */ `
    query GetBookingPassengerSeats(
      $firstName: String!
      $lastName: String!
      $recordLocator: String!
    ) {
      bookingsv2(
        request: { firstName: $firstName, lastName: $lastName, recordLocator: $recordLocator }
      ) {
        journeys {
          segments {
            passengerSegment {
              key
              value {
                seats {
                  unitDesignator
                }
              }
            }
            segmentKey
          }
          journeyKey
        }
      }
    }
  `,
);
