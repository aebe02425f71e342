/** @sandbox */
import { parseAsUtc } from '@/model/dates';
import { checkInPassengersSelected, NavigationIdentifier, reduxStore } from '@/state';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { listPassportChanges } from './passportDocuments';
import { getInitialPassportForm, type PassportForm } from './passportForm';
import { listPersonalInfoChanges } from './personalInfo';
import { getPersonalInfo } from './personalInfoForm';
import { prepareCheckIn } from './prepareCheckIn';
import { saveStep } from './saveStep';
import { getStepData } from './steps';

/**
 * Has no country of residence or redress number, so those of the form stay when this is spread
 * over it. The passport in the `FAMILY` booking is from another country, so there this one is
 * added instead of replacing it.
 */
const AMERICAN = {
  countryOfIssuance: 'US',
  passportNumber: '123456789',
  nationality: 'US',
  expirationDate: parseAsUtc('2040-05-02'),
};

/**
 * Begins a check-in in the sandbox with P-1 selected. The recorded requests are cleared at the
 * end, so the tests see only what the step itself sends. `paxIndex` selects the person within the
 * step: in `FAMILY`, 1 is the infant who travels with P-1.
 */
async function openStep(recordLocator: string, paxIndex: number) {
  const trip = await retrieveTrip(recordLocator);
  await prepareCheckIn(trip, NavigationIdentifier.HomeScreen);
  reduxStore.dispatch(checkInPassengersSelected(['P-1']));
  await clearFaultsAndRequests();
  return { screen: NavigationIdentifier.CheckInPassportInfoScreen, paxIndex } as const;
}

type Step = Awaited<ReturnType<typeof openStep>>;

/** Does what the Continue button does. */
async function save(step: Step, form: PassportForm) {
  // Only identifies the person. Their documents are looked up again in `held`, the booking that
  // `saveStep` passes.
  const { passenger } = getStepData(step);
  await saveStep(held => listPassportChanges(held, passenger, form));
}

/**
 * Shortens each path to the part from the passenger key onwards, such as `POST
 * P-1/infant/documents`. A path of another passenger would show up as `null`.
 */
const listDocumentRequests = async () =>
  (await fetchRecordedRequests())
    .filter(({ path }) => path.includes('/documents'))
    .map(({ method, path }) => `${method} ${/P-1.*documents/.exec(path)}`);

// `FAMILY` has a passport already, so a new number patches it, while a passport of another country
// is posted beside it. The infant has no redress number yet, which is posted, but has a passport,
// whose nationality is patched. The order is that of `listPassportChanges`, with the redress
// number first.
test.each<[string, string, number, Partial<PassportForm>, string[]]>([
  ['a first passport', 'SUNSET', 0, AMERICAN, ['POST P-1/documents']],
  ['nothing if the form is unchanged', 'FAMILY', 0, {}, []],
  ['a new number', 'FAMILY', 0, { passportNumber: 'GA654321' }, ['PATCH P-1/documents']],
  ['a passport of another country', 'FAMILY', 0, AMERICAN, ['POST P-1/documents']],
  [
    "an infant's own documents",
    'FAMILY',
    1,
    { nationality: 'FR', redressNumber: '1234567' },
    ['POST P-1/infant/documents', 'PATCH P-1/infant/documents'],
  ],
])('the airline is sent %s, and the step then shows what was entered', async (_what, ...row) => {
  const [recordLocator, paxIndex, entered, requests] = row;
  const step = await openStep(recordLocator, paxIndex);
  // Starts from what the step shows, so an empty `entered` stands for pressing Continue without
  // typing.
  const form = { ...getInitialPassportForm(getStepData(step)), ...entered };
  await save(step, form);
  expect(await listDocumentRequests()).toEqual(requests);
  // Reads the step again, so the values come from the booking after the save and not from the form
  // above.
  expect(getInitialPassportForm(getStepData(step))).toEqual(form);
});

test('documents are sent with the full name, the day of expiry and no country of birth', async () => {
  const step = await openStep('SUNSET', 0);
  const { passenger } = getStepData(step);
  const info = { ...getPersonalInfo(passenger), middleName: 'May' };
  // The name has to be saved first, because documents take it from the passenger in the booking
  // and not from the passport form.
  await saveStep(held => listPersonalInfoChanges(held, passenger, info));
  const form = getInitialPassportForm(getStepData(step));
  const expirationDate = new Date('2040-05-02T12:00Z'); // as the date picker returns it
  await save(step, { ...form, ...AMERICAN, expirationDate, redressNumber: '1234567' });
  const documents = (await fetchRecordedRequests('/documents')).map(({ body }) => body);
  const name = { first: 'Lou', middle: 'May', last: 'Reed' };
  const holder = { name, dateOfBirth: '1986-09-21T00:00:00' };
  // Noon has become midnight in the expiry date. An additional property in a body, such as a
  // country of birth, would make this fail.
  expect(documents).toEqual([
    { ...holder, documentTypeCode: 'RN', issuedByCode: 'US', number: '1234567' },
    {
      ...holder,
      documentTypeCode: 'P',
      issuedByCode: 'US',
      number: '123456789',
      nationality: 'US',
      expirationDate: '2040-05-02T00:00:00',
    },
  ]);
});

test('a passport entered by mistake does not stay in the booking', async () => {
  const step = await openStep('FAMILY', 0);
  const form = getInitialPassportForm(getStepData(step));
  await save(step, { ...form, ...AMERICAN });
  // Goes back to the first country. The American passport is not in the snapshot and is therefore
  // deleted, while the original one is unchanged and needs no request.
  await save(step, form);
  expect(await listDocumentRequests()).toEqual(['POST P-1/documents', 'DELETE P-1/documents']);
  expect(getInitialPassportForm(getStepData(step))).toEqual(form);
});

test("documents from a member's profile are added only once, even if responses are lost", async () => {
  const step = await openStep('SUNSET', 0);
  const described = getStepData(step);
  const passport = { documentTypeCode: 'P', number: 'GA333333', issuedByCode: 'CA' };
  // The passenger is passed as the member as well, so that the form takes over the documents of
  // the profile.
  const form = getInitialPassportForm({
    ...described,
    member: described.passenger,
    memberDocuments: [
      { ...passport, default: true, nationality: 'CA', expirationDate: '2040-05-02T00:00:00' },
      { documentTypeCode: 'RN', default: true, number: '1234567' },
    ],
  });
  // The airline carries out the first two POST requests, but their responses do not arrive.
  await injectFault({ path: '*/documents', method: 'POST', kind: 'cutAfter', times: 2 });
  // Each failed attempt gets one document into the booking, first the redress number and then the
  // passport. The third attempt finds both there and sends nothing, which leaves two requests in
  // total.
  await expect(save(step, form)).rejects.toThrow();
  await expect(save(step, form)).rejects.toThrow();
  await save(step, form);
  expect(await listDocumentRequests()).toEqual(['POST P-1/documents', 'POST P-1/documents']);
  expect(getStepData(step).passenger.travelDocuments).toMatchObject([
    { documentTypeCode: 'RN', number: '1234567' },
    passport,
  ]);
});

test('documents without keys are not changed or deleted, but added again', async () => {
  const step = await openStep('FAMILY', 0);
  const { booking, passenger } = getStepData(step);
  // The keys are deleted from a copy, so the booking in the store keeps them.
  const keyless = structuredClone(booking);
  for (const { travelDocuments } of keyless.passengers) {
    // The American passport is not in the snapshot and differs from the country in the form, so it
    // would be deleted if it had a key. The redress number differs from the one entered below, so
    // it would be changed.
    travelDocuments.push(
      { documentTypeCode: 'P', issuedByCode: 'US', name: {} },
      { documentTypeCode: 'RN', issuedByCode: 'US', number: '7654321', name: {} },
    );
    travelDocuments.forEach(document => delete document.passengerTravelDocumentKey);
  }
  const form = getInitialPassportForm(getStepData(step));
  const changed = { ...form, passportNumber: 'GA654321', redressNumber: '1234567' };
  const changes = listPassportChanges(keyless, passenger, changed);
  // Calls the changes directly, because `saveStep` would not use the copy. Only what is sent
  // matters here, so a refusal by the airline does not fail the test.
  await Promise.allSettled(changes.map(change => change()));
  expect(await listDocumentRequests()).toEqual(['POST P-1/documents', 'POST P-1/documents']);
});
