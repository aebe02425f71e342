/** @jest-environment node */
import { connectPhone } from '../testPhone';

type Phone = Awaited<ReturnType<typeof connectPhone>>;

/**
 * One phone serves all tests, so what a test leaves behind in the sandbox, such as a changed role,
 * is still there for the next one.
 */
let phone: Phone;

beforeAll(async () => {
  phone = await connectPhone();
});

afterAll(() => phone.close());

/**
 * Besides returning the booking, this makes it the one that `bookingInState` and `commit` work on.
 * It replaces the session's previous copy, including changes that were not committed. The last
 * name is fixed, so it suits only bookings that can be found under Reed.
 */
const retrieve = async (recordLocator: string) => {
  const path = `api/nsk/v2/booking/retrieve?recordlocator=${recordLocator}&lastname=Reed`;
  return (await phone.request('reservations', 'GET', path)).body.data;
};

const bookingInState = async () =>
  (await phone.request('reservations', 'GET', 'api/nsk/v1/booking')).body.data;

/**
 * Returns the whole answer, because callers check the status: 200, or 409 for an outdated copy.
 */
const commit = () => phone.request('reservations', 'PUT', 'api/nsk/v3/booking', {});

async function fetchBusinessRules(recordLocator: string) {
  const path = `BusinessRules?recordLocator=${recordLocator}`;
  return (await phone.request('businessRules', 'GET', path)).body.result;
}

async function fetchAvailableJourneys(
  recordLocator: string,
  { origin, destination, departure }: Route,
) {
  // `URLSearchParams` also escapes the colons in the departure time.
  const query = new URLSearchParams({
    departureStation: origin,
    arrivalStation: destination,
    departureDate: departure,
    flightType: '0',
    GetByDirection: '2',
    PassengerCountAdult: '1',
  });
  const path = `FlightAvailability/${recordLocator}?${query}`;
  return (await phone.request('flightAvailability', 'GET', path)).body.result[0].availableJourneys;
}

interface Route {
  origin: string;
  destination: string;
  departure: string;
}

/** Prepares a change to a later flight on the same day, with another fare. */
async function prepareChange() {
  const booking = await retrieve('ONEWAY');
  const [journey] = booking.journeys;
  // Relies on the order of the offers: the booked flight comes first, followed by a later one.
  const [own, later] = await fetchAvailableJourneys('ONEWAY', journey.designator);
  const fareOf = (offer: typeof own, wanted: string) =>
    offer.fares.find(({ productClass }: { productClass: string }) => productClass === wanted);
  const fare = fareOf(later, 'FL');
  const [flight] = (await fetchBusinessRules('ONEWAY')).upComingFlights;
  // The key to cancel joins the flight's sell key, the way and the booked product class with
  // underscores. The service compares all of these with the booking, and the times with the new
  // flight, so they are taken from its own answers rather than written out.
  const change = {
    flightJourneySellKeyToCancel: `${flight.sellKey}_outbound_FI`,
    changeFlightFareKeyToCancel: null,
    newFlightJourneySellKey: later.journeySellKey,
    newFlightFareKey: fare.fareSellKey,
    newFlightJourneySTD: later.std,
    newFlightJourneySTA: later.sta,
    direction: 2,
    modifyType: 1,
    restoreClassOfService: false,
  };
  // The new fare on the later flight minus the price of the booked class on the own flight, both
  // as offered now. The change fee is not included.
  const difference = fare.totalAmount - fareOf(own, 'FI').totalAmount;
  return { booking, change, difference };
}

const sendChange = (change: object) =>
  phone.request('flightChange', 'POST', 'FlightChange?recordLocator=ONEWAY', {
    changeFlightViewModel: [change],
    recordlocator: 'ONEWAY',
    authorization: phone.token,
  });

test('a flight change costs the quoted difference and a fee, and is lost without a commit', async () => {
  const { booking, change, difference } = await prepareChange();
  const { body } = await sendChange(change);
  expect(body).toEqual({ success: true, errors: [] });

  const changed = await bookingInState();
  const changeFee = 113;
  // With a difference of 20, the balance would be 133. The comparison allows for rounding, since
  // these are sums of fractional amounts.
  expect(changed.breakdown.balanceDue).toBeCloseTo(difference + changeFee);
  expect(changed.journeys[0].segments[0]).toMatchObject({
    isConfirming: true,
    designator: { departure: change.newFlightJourneySTD },
  });

  // Nothing was committed, so retrieving the booking again must bring back the stored journeys and
  // a settled balance.
  const again = await retrieve('ONEWAY');
  expect(again.breakdown.balanceDue).toBe(0);
  expect(again.journeys).toEqual(booking.journeys);
});

test('a flight change with wrong details of the journey or the new flights is rejected', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { change } = await prepareChange();
  const { newFlightJourneySellKey: newSellKey, newFlightFareKey: fareKey } = change;
  // Takes the part before the first underscore, which works as long as the sell key itself
  // contains none.
  const [sellKey] = change.flightJourneySellKeyToCancel.split('_');
  // Each entry replaces fields of a valid change and gives a part of the expected message. As the
  // rest stays valid, the message must come from the check for that mistake.
  const mistakes: [object, string][] = [
    [{ direction: 1 }, 'The direction is 2'],
    [{ flightJourneySellKeyToCancel: `${sellKey}_inbound_FI` }, 'The way is outbound'],
    [{ flightJourneySellKeyToCancel: `${sellKey}_outbound_FL` }, 'The product class is FI'],
    [{ flightJourneySellKeyToCancel: `${newSellKey}_outbound_FI` }, 'has no journey'],
    [{ newFlightJourneySellKey: newSellKey.replace('QB102', 'QB122') }, 'The new route is YYZ-YUL'],
    [{ newFlightJourneySTD: change.newFlightJourneySTA }, 'The newFlightJourneySTD is'],
    [{ newFlightJourneySTA: change.newFlightJourneySTD }, 'The newFlightJourneySTA is'],
    [{ newFlightFareKey: fareKey.replace('FL', 'BS') }, 'is not on offer'],
    [{ modifyType: 2 }, 'expected null'],
  ];
  for (const [mistake, sentence] of mistakes) {
    // The spread of `mistake` comes last so that it overrides the valid value. If the change were
    // accepted, `errors` would be empty and reading the message would throw, so the test would
    // fail as well.
    const { body } = await sendChange({ ...change, ...mistake });
    expect(body.errors[0].message).toContain(sentence);
  }
});

/** The flight's entry in the live feed. */
async function fetchFeedItem({ origin, departure }: Route, flightNumber: string): Promise<string> {
  // The feed is queried by day, so only the date is kept: '2030-05-01T08:15:00' becomes
  // '2030-05-01'.
  const day = departure.slice(0, 10);
  const query = `vendor=Mobile&depairport=${origin}&startdate=${day}&enddate=${day}`;
  const { body } = await phone.request('flightInformation', 'GET', `flightinformation?${query}`);
  // The `<` after the number marks its end. Without it, a search for QB10 would also find QB102.
  return body.split('<item>').find((item: string) => item.includes(`QB${flightNumber}<`));
}

test('the reservation system, the flight search and the live feed return the same delay', async () => {
  const [journey] = (await retrieve('DELAYS')).journeys;
  const [{ identifier, legs }] = journey.segments;
  expect(legs[0].operationsInfo).toEqual({ departureStatus: 4 });

  const [offer] = await fetchAvailableJourneys('DELAYS', journey.designator);
  expect(offer.std).toBe(journey.designator.departure);
  // Compares strings. This matches the order in time because both are written in the same format,
  // from year to minute.
  expect(offer.etd > offer.std).toBe(true);
  const feed = await fetchFeedItem(journey.designator, identifier.identifier);
  expect(feed).toContain('<departureStatus>Delayed<');
  // The feed must contain the estimated time in exactly the same notation as the flight search.
  expect(feed).toContain(`<estimatedDepartureTime>${offer.etd}<`);
});

test('services agree on whether a flight is cancelled or reinstated', async () => {
  const { journeys } = await retrieve('ONTIME');
  const [{ journeyKey, designator, segments }] = journeys;
  const [{ identifier, legs }] = segments;
  const operationName = 'Leg';
  const query = `query Leg { tripInformationStatusv2(legKey: "${legs[0].legKey}") { irop } }`;
  const checkIn = { passengers: [{ passengerKey: 'P-1' }] };
  // Takes on the check-in role for the check-in requests in the loop.
  await phone.request('reservations', 'POST', 'api/nsk/v1/user/impersonate', { roleCode: 'MCHI' });

  // The order matters: the cancellation comes first, so that check-in is refused before it
  // succeeds, and the reinstatement leaves the flight intact for later tests that use this
  // booking.
  for (const isCancelled of [true, false]) {
    // Goes straight to the sandbox's control address instead of through a service of the airline,
    // as the app has no way to cancel a flight. A `liveTime` of `null` takes back the dashes set
    // in the first round.
    await fetch(`${phone.sandbox.origin}/control/bookings/ONTIME/flight`, {
      method: 'POST',
      body: JSON.stringify({ isCancelled, liveTime: isCancelled ? '--:--' : null }),
    });
    const feed = await fetchFeedItem(designator, identifier.identifier);
    expect(feed.includes('<departureStatus>Cancelled<')).toBe(isCancelled);
    expect(feed.includes('<estimatedDepartureTime>--:--<')).toBe(isCancelled);

    // The booking is not retrieved again within the loop. The copy in the session must therefore
    // show the flight's current state, not the one from when it was retrieved.
    const [leg] = (await bookingInState()).journeys[0].segments[0].legs;
    expect(leg.operationsInfo).toEqual(isCancelled ? { departureStatus: 1 } : null);
    const status = await phone.request('reservations', 'POST', 'api/v2/graph/Leg', {
      operationName,
      query,
    });
    expect(status.body.data.tripInformationStatusv2.irop).toBe(isCancelled);

    const [flight] = (await fetchBusinessRules('ONTIME')).upComingFlights;
    expect(flight.canCheckIn).toBe(!isCancelled);
    const path = `api/nsk/v3/booking/checkin/journey/${journeyKey}`;
    const answer = await phone.request('reservations', 'POST', path, checkIn);
    // The refusal must come from the check-in itself, not just from the `canCheckIn` flag that the
    // app reads beforehand.
    expect(answer.status).toBe(isCancelled ? 400 : 200);
  }
});

// Each row holds the end of the test's name, a record locator, and the expected fields of the
// first upcoming flight and the first journey. `toMatchObject` ignores fields that a row does not
// list, so a row names just those that matter for its situation.
test.each([
  [
    'with only the return flight left',
    'GOHOME',
    { departureStationCode: 'YOW', flyingIn24Hours: false, canCheckIn: false },
    { isIROP: false, canChangeFlight: false },
  ],
  [
    'with a cancelled flight',
    'CANCEL',
    { isPastCutOff: false, flyingIn24Hours: true, canCheckIn: false },
    { isIROP: true, canChangeFlight: true, canDoVoluntaryChange: false },
  ],
  [
    'that is ready for check-in',
    'ONTIME',
    { isPastCutOff: false, flyingIn24Hours: true, canCheckIn: true },
    { isIROP: false, canChangeFlight: true, canDoVoluntaryChange: true },
  ],
  [
    'with an animal, whose owner gets the boarding pass from an agent',
    'KITTEN',
    {
      checkinCriteria: [
        { passengerJourneys: [{ canCheckIn: true, hasBlockBoardingPassSSRs: true }] },
      ],
    },
    { canChangeFlight: true },
  ],
])('the rules are correct for a booking %s', async (_state, recordLocator, flight, journey) => {
  const { upComingFlights, accessRules } = await fetchBusinessRules(recordLocator);
  expect(upComingFlights[0]).toMatchObject(flight);
  expect(accessRules.journeys[0]).toMatchObject(journey);
});

test("an infant's boarding pass can be saved to a wallet once the adult is checked in", async () => {
  const [{ journeyKey, designator, segments }] = (await retrieve('FAMILY')).journeys;
  // Requests a pass that differs only in the first name. `padStart(4)` turns '102' into ' 102',
  // because the wallet service demands a blank before three digits, and leaves four digits as they
  // are.
  const passOf = (firstname: string) =>
    phone.request('wallet', 'POST', 'v1/passes/boardingpasses/apple', {
      flight: {
        arrivalStation: designator.destination,
        carrierCode: 'QB',
        departureDate: `${designator.departure.slice(0, 10)}T00:00:00`,
        departureStation: designator.origin,
        flightNumber: segments[0].identifier.identifier.padStart(4),
      },
      passenger: { firstname, lastname: 'Reed', middleName: '', suffix: '', title: '' },
      recordlocator: 'FAMILY',
    });
  // Nobody is checked in yet, so there is no pass for the infant.
  expect((await passOf('Ivy')).status).toBe(404);

  await phone.request('reservations', 'POST', 'api/nsk/v1/user/impersonate', { roleCode: 'MCHI' });
  // Checks in one adult only. The infant travels with this passenger and has no key of its own in
  // the request.
  await phone.request('reservations', 'POST', `api/nsk/v3/booking/checkin/journey/${journeyKey}`, {
    passengers: [{ passengerKey: 'P-1' }],
  });
  // Separates the seat from the rest, because the infant's pass has to equal the adult's in
  // everything but the name and the seat, which it lacks altogether.
  const { seat, ...pass } = JSON.parse((await passOf('Fay')).body);
  expect(seat).toBe('20A');
  expect(JSON.parse((await passOf('Ivy')).body)).toEqual({ ...pass, passenger: 'Ivy Reed' });
  // Leo was not part of the check-in, so the others' passes must not open the way to his.
  expect((await passOf('Leo')).status).toBe(404);
});

test('a bundle costs the price of its offer, and nothing once it is removed', async () => {
  const { journeys, breakdown } = await retrieve('ONTIME');
  const [{ designator, segments }] = journeys;
  const offers = await phone.request(
    'ancillary',
    'POST',
    'ancillaries/availabilityDotrez?cultureCode=en-CA',
    { externalAncillaryType: 0, pnrStage: 3 },
  );
  // Takes the first bundle on offer, whichever it is, and compares with its quoted amounts, so the
  // test does not depend on particular prices.
  const [{ code, baseAmount, taxAmount, unbundledPrice }] = offers.body.ancillaryWrappers;
  expect(unbundledPrice).toBeGreaterThan(baseAmount + taxAmount);

  // Selling and removing use the same definition, so the removal is sure to name the bundle that
  // was bought.
  const definition = { ancillaryType: 0, code };
  await phone.request('ancillary', 'POST', 'ancillaries/sellDotrez', {
    cultureCode: 'en-CA',
    passengers: [
      {
        customerNumber: '',
        paxIndex: 0,
        paxType: 'ADT',
        journey: [
          {
            departureDate: designator.departure,
            destination: designator.destination,
            flightNumber: segments[0].identifier.identifier,
            operatingCarrierCode: 'QB',
            origin: designator.origin,
            ancillaryWrappersToPurchase: [definition],
          },
        ],
      },
    ],
  });
  expect((await bookingInState()).breakdown.balanceDue).toBeCloseTo(baseAmount + taxAmount);

  await phone.request('ancillary', 'DELETE', 'ancillaries/deleteDotrez', {
    ancillaryDefinitions: [definition],
  });
  // Compares the whole breakdown with the one from before the sale. A balance of zero alone would
  // not reveal leftover charges that cancel each other out.
  expect((await bookingInState()).breakdown).toEqual(breakdown);
});

test('the seat manager assigns seats after a moment, and older copies of the booking cannot be committed', async () => {
  const booking = await retrieve('DOUBLE');
  const [{ designator, identifier }] = booking.journeys[0].segments;
  // Deliberately not awaited: the service pauses before it assigns seats, and the test retrieves
  // the booking during that pause.
  const answer = phone.request('seatManager', 'POST', 'v1/SeatAssignPaxByPNR', {
    recordLocator: 'DOUBLE',
    flightDetails: [
      {
        flightNumber: identifier.identifier,
        deptDate: designator.departure,
        origin: designator.origin,
        destination: designator.destination,
      },
    ],
    commitBooking: true,
  });
  // `passengerSegment` is an object keyed by passenger, so its values are flattened into one list
  // of seats.
  const seatsOf = ({ journeys }: typeof booking) =>
    Object.values<{ seats: unknown[] }>(journeys[0].segments[0].passengerSegment).flatMap(
      ({ seats }) => seats,
    );
  // Must be answered before the pause is over. It also gives the session the copy that is about to
  // become outdated.
  expect(seatsOf(await retrieve('DOUBLE'))).toEqual([]);
  expect((await answer).body.success).toBe(true);
  // The seat manager has committed in the meantime, so the session's older copy is refused.
  // Retrieving the booking again, as below, is what makes the next commit succeed.
  expect((await commit()).status).toBe(409);
  expect(seatsOf(await retrieve('DOUBLE'))).toHaveLength(2);
  expect((await commit()).status).toBe(200);
});

test('a phone can be registered and deregistered for a member', async () => {
  const id = 'token:1';
  const register = (activeFlag: boolean) =>
    phone.request('preferenceCentre', 'POST', 'Preferences/CustomerNumbers/Devices', {
      customerNumber: '1111111111',
      deviceRegisterID: id,
      activeFlag,
    });
  const registrations = async () => {
    const path = 'Preferences/CustomerNumbers/Devices?customerNumber=1111111111';
    return (await phone.request('preferenceCentre', 'GET', path)).body;
  };
  const known = () => phone.request('preferenceCentre', 'GET', `Preferences/Devices/${id}`);

  expect((await known()).body).toBe('');
  await phone.request('preferenceCentre', 'POST', 'Preferences/Devices', {
    deviceRegisterId: id,
    osLanguage: 'fr',
    culture: 'fr-CA',
  });
  // Registering the phone itself does not activate it. The flag turns true only once a member is
  // linked to it.
  expect((await known()).body).toMatchObject({ deviceRegisterID: id, activeFlag: false });

  await register(true);
  expect(await registrations()).toMatchObject([
    { activeFlag: true, device: { deviceRegisterID: id } },
  ]);
  await register(false);
  // Deregistering keeps the entry in the member's list and only clears its flag.
  expect(await registrations()).toMatchObject([{ activeFlag: false }]);
});
