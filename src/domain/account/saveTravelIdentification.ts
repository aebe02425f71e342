import { TravelDocumentType } from '@/model/enumerations';
import type { NavitaireUser, TravelDocument } from '@/model/records';
import { removeWhitepaces } from '@/model/utilities';
import { getGenderIdentifier } from '@/model/validation';

import { fetchNavitaireUser, patchNavitaireUser } from './memberSession';
import {
  createTravelDocument,
  deleteTravelDocument,
  fetchTravelDocuments,
  updateTravelDocument,
} from './memberTravelDocuments';
import {
  findShownDocument,
  getTravelIdentification,
  type TravelIdentification,
} from './travelIdentification';
import { createPressHistory, createTravellerGuard, type TravellerGuard } from './travellerGuard';

type Entered = Partial<TravelIdentification>;

const recordPress = createPressHistory<Entered>();

/**
 * Changes only what differs from the airline's data, so it can be called again after a failure. Resolves to the member's documents
 * as they are afterwards. `known` are the documents that the form was opened with.
 */
export async function saveTravelIdentification(
  known: readonly TravelDocument[],
  entered: Entered,
): Promise<TravelDocument[]> {
  const guard = createTravellerGuard();
  const presses = recordPress(known, entered);
  const [member, current] = await guard(
    Promise.all([fetchNavitaireUser(), fetchTravelDocuments()]),
  );
  const { KnownTravellerNumber, RedressNumber } = TravelDocumentType;
  const findDocument = (type: TravelDocumentType) =>
    current.find(matchesShownDocument(known, type)) ?? findShownDocument(current, type);

  await guard(savePerson(member, entered));
  const passport = findPassport({ current, known, entered, presses });
  await savePassport({ member, known, passport, entered, guard });
  const traveller = findDocument(KnownTravellerNumber);
  await guard(saveNumber(member, KnownTravellerNumber, traveller, entered.knownTravellerNumber));
  await guard(
    saveNumber(member, RedressNumber, findDocument(RedressNumber), entered.redressNumber),
  );

  const [documents] = await guard(Promise.all([fetchTravelDocuments(), fetchNavitaireUser()]));
  return documents;
}

/** Compares keys, because the airline may list the documents in another order next time. */
function matchesShownDocument(known: readonly TravelDocument[], type: TravelDocumentType) {
  const shownKey = findShownDocument(known, type)?.personTravelDocumentKey;
  return ({ personTravelDocumentKey }: TravelDocument) => personTravelDocumentKey === shownKey;
}

interface PassportSearch {
  current: readonly TravelDocument[];
  known: readonly TravelDocument[];
  entered: Entered;
  presses: readonly Entered[];
}

/**
 * Finds the passport to change: the one whose number the member has entered, or else the one that the form has shown. If neither
 * exists any more, an earlier press may have created a new passport, which is changed instead.
 */
function findPassport({
  current,
  known,
  entered,
  presses,
}: PassportSearch): TravelDocument | undefined {
  const { Passport } = TravelDocumentType;
  const passports = current.filter(({ documentTypeCode }) => documentTypeCode === Passport);
  const shownNumber = findShownDocument(known, Passport)?.number;
  const knownKeys = known.map(document => document.personTravelDocumentKey);
  const isShownPassport = matchesShownDocument(known, Passport);
  const isNew = (passport: TravelDocument) => !knownKeys.includes(passport.personTravelDocumentKey);
  // Two countries may issue the same number, so the country must match, too. If the member has not entered a country, any country
  // matches, because the form may still show the country of another passport.
  const isEntered = (passport: TravelDocument, { passportNumber, countryOfIssuance }: Entered) =>
    normalizePassportNumber(passport.number) ===
      normalizePassportNumber(passportNumber ?? shownNumber) &&
    passport.issuedByCode === (countryOfIssuance ?? passport.issuedByCode);

  return (
    passports.find(passport => isShownPassport(passport) && isEntered(passport, entered)) ??
    passports.find(passport => isEntered(passport, entered)) ??
    passports.find(isShownPassport) ??
    passports.find(passport => isNew(passport) && presses.some(press => isEntered(passport, press)))
  );
}

async function savePerson({ details }: NavitaireUser, entered: Entered): Promise<void> {
  const { nationality, countryOfResidence: residentCountry } = entered;
  const changes = listChanges(details, { nationality, residentCountry });
  if (changes) await patchNavitaireUser({ details: changes });
}

interface EnteredPassport {
  member: NavitaireUser;
  known: readonly TravelDocument[];
  /** The passport to change, as the airline has it. */
  passport: TravelDocument | undefined;
  entered: Entered;
  guard: TravellerGuard;
}

/** A passport's country cannot be changed. For another country, the passport is deleted and a new one created. */
async function savePassport({
  member,
  known,
  passport,
  entered,
  guard,
}: EnteredPassport): Promise<void> {
  const changes = listChanges(passport, getPassportFields(entered));
  if (!changes) return;
  const { number, issuedByCode, expirationDate } = changes;
  // Another device may have deleted the passport. A new nationality alone does not create it again.
  if (!passport && !number && !issuedByCode && !expirationDate) return;
  const documentKey = passport?.personTravelDocumentKey;
  if (documentKey && !issuedByCode) {
    await guard(updateTravelDocument({ documentKey, default: true, ...changes }));
    return;
  }
  if (documentKey) await guard(deleteTravelDocument({ documentKey }));
  const leftAsItWas = getTravelIdentification(member, passport ? [passport] : known);
  await guard(
    createTravelDocument({
      ...getHolderFields(member),
      ...getPassportFields({ ...leftAsItWas, ...entered }),
      documentTypeCode: TravelDocumentType.Passport,
      dateOfBirth: member.details?.dateOfBirth,
      default: true,
    }),
  );
}

/** Removes spaces and uses capital letters, because passports show their numbers like this. */
const normalizePassportNumber = (number: string | undefined) =>
  number && removeWhitepaces(number).toUpperCase();

const getPassportFields = ({ expirationDate, ...entered }: Entered) => ({
  number: normalizePassportNumber(entered.passportNumber),
  nationality: entered.nationality,
  issuedByCode: entered.countryOfIssuance,
  expirationDate: expirationDate && `${expirationDate}T00:00:00`,
  // A member who enters a number or a country means to travel with this passport.
  default: entered.passportNumber || entered.countryOfIssuance ? true : undefined,
});

async function saveNumber(
  member: NavitaireUser,
  documentTypeCode: TravelDocumentType,
  document: TravelDocument | undefined,
  number = document?.number ?? '',
): Promise<void> {
  if (number === (document?.number ?? '')) return;
  const documentKey = document?.personTravelDocumentKey;
  if (documentKey) await updateTravelDocument({ documentKey, number });
  else await createTravelDocument({ ...getHolderFields(member), documentTypeCode, number });
}

const getHolderFields = ({ details, ...member }: NavitaireUser) => ({
  firstName: member.firstName,
  middleName: member.middleName,
  lastName: member.lastName,
  suffix: member.suffix,
  title: member.title,
  gender: getGenderIdentifier(details?.gender),
});

/** The entered fields that differ from the current ones. Undefined if there are none. */
function listChanges<Entries extends object>(
  current: Partial<NoInfer<Entries>> | undefined,
  entered: Entries,
): Partial<Entries> | undefined {
  const changes: Partial<Entries> = {};
  for (const field in entered) {
    const isNew = entered[field] !== undefined && entered[field] !== current?.[field];
    if (isNew) changes[field] = entered[field];
  }
  return Object.keys(changes).length > 0 ? changes : undefined;
}
