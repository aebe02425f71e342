import { connectPhone } from '../../sandbox/testPhone';

const NO_DATE = '0001-01-01T00:00:00';

async function openElsewhere(recordLocator: string) {
  const phone = await connectPhone({ to: { origin: airline, close: async () => {} } });
  const ask = async (...question: Parameters<typeof phone.ask>) => {
    const { status, body } = await phone.ask(...question);
    if (status >= 300) throw new Error(JSON.stringify(body));
    return body;
  };
  const name = `recordlocator=${recordLocator}&lastname=Reed`;
  const { data } = await ask('reservations', 'GET', `api/nsk/v2/booking/retrieve?${name}`);
  return { phone, ask, data };
}

/** A booking as the airline has it, whatever the app believes. */
export const readSavedBooking = async (recordLocator: string) =>
  (await openElsewhere(recordLocator)).data;

/** An agent corrects the name of a booking's first passenger. */
export async function renameElsewhere(
  recordLocator: string,
  name: { first?: string; last?: string },
) {
  const { ask, data } = await openElsewhere(recordLocator);
  const [passengerKey = ''] = Object.keys(data.passengers);
  const { first, last } = data.passengers[passengerKey].name;
  await ask('reservations', 'PATCH', `api/nsk/v3/booking/passengers/${passengerKey}`, {
    name: { first, last, ...name },
  });
  await ask('reservations', 'PUT', 'api/nsk/v3/booking', {});
}

/** An agent checks somebody in for the first flights of a booking. */
export async function checkInElsewhere(recordLocator: string, passengerKey: string) {
  const { ask, data } = await openElsewhere(recordLocator);
  const [{ journeyKey }] = data.journeys;
  await ask('reservations', 'POST', 'api/nsk/v1/user/impersonate', { roleCode: 'MCHI' });
  await ask('reservations', 'POST', `api/nsk/v3/booking/checkin/journey/${journeyKey}`, {
    passengers: [{ passengerKey }],
  });
}

/** Somebody cancels the first flights of a booking, on another phone. */
export async function cancelElsewhere(recordLocator: string) {
  const { phone, ask, data } = await openElsewhere(recordLocator);

  const query = `recordLocator=${recordLocator}`;
  const rules = await ask('businessRules', 'GET', `BusinessRules?${query}`);
  const [{ sellKey }] = rules.result.upComingFlights;
  const { productClass } = data.journeys[0].segments[0].fares[0];
  const { success } = await ask('flightChange', 'POST', `FlightChange?${query}`, {
    recordlocator: recordLocator,
    authorization: phone.token,
    changeFlightViewModel: [
      {
        modifyType: 2,
        flightJourneySellKeyToCancel: `${sellKey}_outbound_${productClass}`,
        changeFlightFareKeyToCancel: null,
        newFlightJourneySellKey: null,
        newFlightFareKey: null,
        newFlightJourneySTD: NO_DATE,
        newFlightJourneySTA: NO_DATE,
        direction: 2,
        restoreClassOfService: false,
      },
    ],
  });
  if (!success) throw new Error('The airline does not cancel these flights');
  await ask('reservations', 'PUT', 'api/nsk/v3/booking', {});
}

/** Somebody gets back what the airline owes for a booking, on another phone. */
export async function refundElsewhere(recordLocator: string) {
  const { ask, data } = await openElsewhere(recordLocator);
  const [{ paymentKey, code }] = data.payments;
  await ask('reservations', 'POST', 'api/nsk/v4/booking/payments/refunds', {
    ParentPaymentKey: paymentKey,
    Amount: data.breakdown.balanceDue,
    CurrencyCode: data.currencyCode,
    PaymentMethodCode: code,
    Comment: null,
  });
  await ask('reservations', 'PUT', 'api/nsk/v3/booking', {});
}

/** Somebody pays what a booking owes, on another phone. */
export async function payElsewhere(recordLocator: string, holder: string) {
  const { ask, data } = await openElsewhere(recordLocator);
  await ask('reservations', 'POST', 'api/nsk/v4/booking/payments', {
    amount: data.breakdown.balanceDue,
    currencyCode: data.currencyCode,
    installments: 1,
    paymentMethodCode: 'VI',
    paymentFields: { ACCTNO: '4111111111111111', 'CC::AccountHolderName': holder },
  });
  await ask('reservations', 'PUT', 'api/nsk/v3/booking', {});
}

/** An agent charges only a dollar for what was added to a booking last. */
export async function lowerFeeElsewhere(recordLocator: string) {
  const { ask, data } = await openElsewhere(recordLocator);
  const fees = Object.keys(data.passengers).flatMap(key => data.passengers[key].fees);
  const { passengerFeeKey: feeKey } = fees.at(-1);
  const collectedCurrencyCode = data.currencyCode;
  await ask('reservations', 'PUT', 'api/nsk/v1/booking/fees', {
    feeRequests: [{ feeKey, amount: 1, collectedCurrencyCode }],
  });
  await ask('reservations', 'PUT', 'api/nsk/v3/booking', {});
}
