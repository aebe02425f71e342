import * as model from '@/model/records';

import { CacheAirport } from '../classes/cacheAirport';
import { CacheBoardingPasses } from '../classes/cacheBoardingPasses';
import { CacheBooking } from '../classes/cacheBooking';
import { CacheFlightInformation } from '../classes/cacheFlightInformation';
import { CacheMarket } from '../classes/cacheMarket';
import { CacheNavitaireUser } from '../classes/cacheNavitaireUser';
import { CacheNotification } from '../classes/cacheNotification';
import {
  CacheFlightSearchQuery,
  CacheSessionBookingInfo,
  CacheSessionDefaults,
} from '../classes/cacheSession';
import { CacheSsrAvailability, CacheSsrInfo } from '../classes/cacheSsr';
import { CacheStation, CacheTimeZone } from '../classes/cacheStation';
import { embeddedClass } from './storedClass';

const embedded = (...shapes: model.RecordShape[]) => shapes.map(embeddedClass);

export const CacheConfiguration = {
  schemaVersion: 1,
  schema: [
    CacheAirport,
    ...embedded(
      model.airportCountry,
      model.airportCity,
      model.airportName,
      model.airportCarrier,
      model.localizedValue,
      model.airportTerminal,
    ),

    CacheSessionDefaults,
    CacheSessionBookingInfo,
    CacheFlightSearchQuery,
    ...embedded(model.routeSearchCriteria),

    CacheNavitaireUser,
    ...embedded(
      model.navitaireEmail,
      model.navitairePhone,
      model.navitaireUserProgram,
      model.navitaireUserAddress,
      model.navitaireUserBasicInformation,
    ),

    CacheStation,
    ...embedded(model.stationLocationDetails),
    CacheTimeZone,
    ...embedded(model.timeZoneVariation),

    CacheBooking,
    ...embedded(
      model.bookingContact,
      model.bookingContactName,
      model.bookingContactPhoneNumber,
      model.bookingRecordLocator,
      model.recordLocator,
      model.bookingRetrieveInfo,
      model.bookingBreakdown,
      model.bookingBreakdownJourney,
      model.bookingComment,
      model.serviceCharge,
      model.passengerFee,
      model.passengerInfantFee,
      model.passengerTravelDocument,
      model.passengerProgram,
      model.passengerName,
      model.passengerInfo,
      model.passengerInfant,
      model.passengerAddress,
      model.bookingPassenger,
      model.bookingDesignator,
      model.bookingSegmentIdentifier,
      model.legInformation,
      model.legOperationsInfo,
      model.bookingSegmentLeg,
      model.bookingSegmentFare,
      model.passengerSegmentPassengerSsr,
      model.passengerFare,
      model.passengerSegmentPassengerSsrMarket,
      model.passengerSegmentPassengerSsrMarketIdentifier,
      model.passengerSeat,
      model.passengerSeatInformation,
      model.bookingSegmentPassengerSegment,
      model.bookingSegment,
      model.bookingJourney,
    ),

    CacheNotification,
    ...embedded(model.bookingPayment, model.bookingPaymentAmount, model.bookingPaymentDetail),

    CacheSsrInfo,
    ...embedded(model.ssr),
    CacheSsrAvailability,
    ...embedded(
      model.ssrByJourney,
      model.ssrDetail,
      model.passengerSsrAvailability,
      model.marketInformation,
      model.marketInformationIdentifier,
      model.ssrBySegment,
      model.ssrByLeg,
    ),

    CacheBoardingPasses,
    ...embedded(
      model.boardingPass,
      model.boardingPassPassengerDetails,
      model.boardingPassInfantDetails,
      model.boardingPassPassengerName,
      model.boardingPassSegment,
      model.boardingPassTransportationDesignator,
      model.transportationIdentifier,
      model.boardingPassLeg,
      model.boardingPassSeatDetails,
      model.boardingPassBoardingDetails,
      model.boardingPassDesignator,
      model.boardingPassTransportationIdentifier,
    ),

    CacheMarket,
    ...embedded(model.airportSecurityGate),
    CacheFlightInformation,
    ...embedded(model.flightInformationItem),
  ],
  /** What belongs to the member who signs in or out, or is cheap to fetch again. */
  clearable: [
    CacheAirport,
    CacheTimeZone,
    CacheStation,
    CacheNavitaireUser,
    CacheFlightSearchQuery,
    CacheBooking,
    CacheSessionBookingInfo,
    CacheSsrInfo,
    CacheSsrAvailability,
    CacheBoardingPasses,
    CacheFlightInformation,
  ],
};
