import { localize, type TextKey } from '@/localization';
import { AmountCurrencyVariant, formatAmount, isSameAmount, signOfAmount } from '@/model/amounts';
import { ChargeType, PriceDetailsType } from '@/model/enumerations';
import type { Price, PriceAmount, PriceDetails, ShoppingCartJourney } from '@/model/records';
import { arraySum } from '@/model/utilities';
import type { PaymentReviewSubItem } from '@/widgets/cart';

/** The charges for one direction, or the credits for both directions. */
export interface ReviewSection {
  subtotal: number;
  /** The points that are refunded. */
  points?: number;
  subCategories: readonly SubCategory[];
}

interface SubCategory {
  name: string;
  subtotal: number;
  points?: number;
  subItems: readonly PaymentReviewSubItem[];
}

const { AirTransportationCharges, Taxes, Baggage, Seats } = PriceDetailsType;
const { ChangeCancellationFees, DodudIruvova, Bundles } = PriceDetailsType;

const NAMES: Partial<Record<PriceDetailsType, TextKey>> = {
  [AirTransportationCharges]: 'paymentReview.credit.atc.label',
  [Taxes]: 'paymentReview.credit.tax.label',
  [Baggage]: 'paymentReview.credit.baggage.label',
  [Seats]: 'paymentReview.credit.seats.label',
  [ChangeCancellationFees]: 'paymentReview.subCategory.chg.label',
  [DodudIruvova]: 'paymentReview.subCategory.dodudIruvova.label',
  [Bundles]: 'paymentReview.subCategory.bundles.label',
};

/** Fees without a category have their own names. */
function getDetailsName({ type, children }: PriceDetails): string {
  const name = NAMES[type];
  if (name) return localize(name);
  const fees = children.filter(({ priceAmounts }) => priceAmounts[0]?.type !== ChargeType.Tax);
  return fees.map(({ title }) => getFeeName(title)).join(', ');
}

const getFeeName = (code: string) => localize(`feeCode.${code}`, { defaultValue: code });

/** Undefined if the journeys cost nothing. */
export function listCharges(journeys: readonly ShoppingCartJourney[]): ReviewSection | undefined {
  const charges = journeys.flatMap(journey => journey.charges);
  return getSection(
    charges.map(details =>
      getSubCategory(
        getDetailsName(details),
        details.children.map(price => ({ name: getPriceName(price), cost: price.totalAmount })),
      ),
    ),
  );
}

/** Undefined if no money is credited. `points` contains the refunded points of each journey. */
export function listCredits(
  journeys: readonly ShoppingCartJourney[],
  points: readonly (number | undefined)[] = [],
): ReviewSection | undefined {
  const subCategories = journeys.map(({ isDepartingJourney, credits }, place) => ({
    ...getSubCategory(
      localize(`paymentReview.credit.${isDepartingJourney ? 'depart' : 'return'}.label`),
      credits.map(details => ({
        name: getDetailsName(details),
        cost: arraySum(details.children, price => price.totalAmount),
      })),
    ),
    points: points[place],
  }));
  const section = getSection(subCategories);
  return section && signOfAmount(section.subtotal) < 0 ? section : undefined;
}

const getSubCategory = (name: string, subItems: readonly PaymentReviewSubItem[]) => ({
  name,
  subItems,
  subtotal: arraySum(subItems, ({ cost }) => cost),
});

function getSection(allSubCategories: readonly SubCategory[]): ReviewSection | undefined {
  const subCategories = allSubCategories.filter(({ subtotal }) => signOfAmount(subtotal) !== 0);
  if (subCategories.length === 0) return undefined;
  return {
    subCategories,
    subtotal: arraySum(subCategories, ({ subtotal }) => subtotal),
    points: arraySum(subCategories, ({ points = 0 }) => points) || undefined,
  };
}

function getPriceName({ title, count, priceAmounts }: Price): string {
  const [first] = priceAmounts;
  if (first?.type === ChargeType.FarePrice) return getBaseFareName(priceAmounts);
  const name = getFeeName(title);
  // A discount has no count.
  return first?.type === ChargeType.Tax || count === 0 ? name : `${name} x ${count}`;
}

/** Includes the price per passenger if it is the same for all. */
function getBaseFareName(fares: readonly PriceAmount[]): string {
  const name = localize('paymentReview.credit.basefare.label');
  const amount = fares[0]?.totalAmount ?? 0;
  if (!fares.every(fare => isSameAmount(fare.totalAmount, amount))) return name;
  const price = formatAmount({ amount, currencyVariant: AmountCurrencyVariant.DollarSign });
  return `${name} (${fares.length} x ${price})`;
}
