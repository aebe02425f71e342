import { FeeType } from '@/model/codes';
import * as model from '@/model/enumerations';

import * as graph from './enumerations';

test.each([
  ['BookingPaymentStatus', graph.BookingPaymentStatus, model.BookingPaymentStatus],
  ['ChangeReasonCodes', graph.ChangeReasonCodes, model.ChangeReasonCode],
  ['ChargeType', graph.ChargeType, model.ChargeType],
  ['FareApplicationType', graph.FareApplicationType, model.FareApplicationType],
  ['FeeType', graph.FeeType, FeeType],
  ['FlightType', graph.FlightType, model.FlightType],
  ['LiftStatus', graph.LiftStatus, model.LiftStatus],
  ['PaymentMethodType', graph.PaymentMethodType, model.BookingPaymentType],
  ['PhoneNumberType', graph.PhoneNumberType, model.PhoneNumberType],
  ['SegmentTypes', graph.SegmentTypes, model.SegmentType],
  ['TravelLocationsRequired', graph.TravelLocationsRequired, model.TravelLocationsRequired],
])('our records have a number for every %s of the GraphQL schema', (_name, names, numbers) => {
  const unknown = Object.values(names).filter(
    name => typeof Reflect.get(numbers, name) !== 'number',
  );
  expect(unknown).toEqual([]);
});
