/*
 * Defines the bundles of seat and bags by code, which codes are offered at check-in for each
 * product class, and the English and French texts for their contents. The three tables are linked
 * only by strings: a code in `CHECK_IN_BUNDLES` has its entry in `BUNDLES`, and each SSR code in a
 * bundle has its text in `BUNDLE_ITEMS`. The keys are typed as plain strings, so the compiler does
 * not notice a misspelt code.
 */
import type { SeatGroup } from './cabins';

interface Bundle {
  detail: string;
  amount: number;
  /** The most expensive group of seats that is included. */
  includesSeats: SeatGroup;
  /**
   * May be empty, as in FB01, which then contains only the seat.
   */
  ssrCodes: readonly string[];
}

/**
 * Shared by BB02 and BB05, so a new amount here changes both.
 */
const BASIC_PLUS: Bundle = {
  detail: 'Plus bundle',
  amount: 62,
  includesSeats: 1,
  ssrCodes: ['CABG', '1BAG'],
};
const STANDARD_STARTER: Bundle = {
  detail: 'Starter bundle',
  amount: 34,
  includesSeats: 1,
  ssrCodes: ['1BAG'],
};
const STANDARD_PLUS: Bundle = {
  detail: 'Plus bundle',
  amount: 64,
  includesSeats: 1,
  ssrCodes: ['1BAG', '2BAG'],
};
/**
 * Starts at the second bag because the FL fare, which is offered FB05, already includes one
 * checked bag in `prices.ts`.
 */
const FLEXIBLE_MAX: Bundle = {
  detail: 'Max bundle',
  amount: 149,
  includesSeats: 2,
  ssrCodes: ['2BAG', '3BAG'],
};

/** Bundles that are sold at check-in have their own codes. They contain the same services, and a seat with more room. */
const atCheckIn = (bundle: Bundle): Bundle => ({ ...bundle, includesSeats: 2 });

/**
 * The `atCheckIn` entries are copies that differ at most in the seat group. SB03 costs 34 and
 * contains 1BAG like SB01, but includes group 2 instead of 1. FB05 equals FB04, whose group is
 * already 2.
 */
export const BUNDLES: Readonly<Record<string, Bundle>> = {
  BB01: { detail: 'Starter bundle', amount: 34, includesSeats: 1, ssrCodes: ['CABG'] },
  BB02: BASIC_PLUS,
  BB04: { detail: 'Max bundle', amount: 99, includesSeats: 2, ssrCodes: ['CABG', '1BAG', '2BAG'] },
  BB05: atCheckIn(BASIC_PLUS),
  SB01: STANDARD_STARTER,
  SB02: STANDARD_PLUS,
  SB03: atCheckIn(STANDARD_STARTER),
  SB04: { detail: 'Max bundle', amount: 79, includesSeats: 2, ssrCodes: ['1BAG', '2BAG'] },
  SB05: atCheckIn(STANDARD_PLUS),
  FB01: { detail: 'Starter bundle', amount: 29, includesSeats: 2, ssrCodes: [] },
  FB02: { detail: 'Plus bundle', amount: 64, includesSeats: 2, ssrCodes: ['2BAG'] },
  FB04: FLEXIBLE_MAX,
  FB05: atCheckIn(FLEXIBLE_MAX),
};

/** The bundles offered at check-in, by product class. */
export const CHECK_IN_BUNDLES: Readonly<Record<string, readonly string[]>> = {
  BS: ['BB05'],
  FI: ['SB03', 'SB05'],
  C1: ['SB03', 'SB05'],
  FL: ['FB05'],
};

interface Texts {
  name: string;
  description: string;
}

/** What the traveller reads about the contents of a bundle. */
export const BUNDLE_ITEMS: Readonly<Record<string, { en: Texts; fr: Texts }>> = {
  SET: {
    en: { name: 'Seat of your choice', description: 'Choose your seat when you check in.' },
    fr: { name: 'Siège au choix', description: "Choisissez votre siège à l'enregistrement." },
  },
  CABG: {
    en: { name: 'Carry-on bag', description: 'One bag of up to 9 kg (20 lb) for the cabin.' },
    fr: { name: 'Bagage de cabine', description: 'Un bagage de 9 kg (20 lb) au plus en cabine.' },
  },
  '1BAG': {
    en: { name: 'First checked bag', description: 'Up to 23 kg (50 lb).' },
    fr: { name: 'Premier bagage enregistré', description: "Jusqu'à 23 kg (50 lb)." },
  },
  '2BAG': {
    en: { name: 'Second checked bag', description: 'Up to 23 kg (50 lb).' },
    fr: { name: 'Deuxième bagage enregistré', description: "Jusqu'à 23 kg (50 lb)." },
  },
  '3BAG': {
    en: { name: 'Third checked bag', description: 'Up to 23 kg (50 lb).' },
    fr: { name: 'Troisième bagage enregistré', description: "Jusqu'à 23 kg (50 lb)." },
  },
  PASS: {
    en: { name: 'Boarding pass in the app', description: 'No need to print it at the airport.' },
    fr: {
      name: "Carte d'embarquement dans l'application",
      description: "Inutile de l'imprimer à l'aéroport.",
    },
  },
};
