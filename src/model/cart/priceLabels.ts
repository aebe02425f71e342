import { FeeCode } from '../codes/fees';
import { BagSSRCodes } from '../codes/ssrs';
import { PriceDetailsType } from '../enumerations/charges';

/** The text key for the heading of a section with bags. For any other section, this is the key of "No bags added". */
export function getPriceDetailsTypeLocalizableId(type: PriceDetailsType) {
  switch (type) {
    case PriceDetailsType.DodudIruvova:
      return 'summary.cart.bags.carryOn';
    case PriceDetailsType.Baggage:
      return 'summary.cart.bags.checked';
    case PriceDetailsType.UnconfirmedBaggage:
      return 'summary.cart.bags.unconfirmed';
    default:
      return 'summary.cart.bags.noBags';
  }
}

/** The text key for a line in a section with bags. `title` is the code of a fee or a service. */
export function getPriceTitleLocalizableId(title: string) {
  switch (title) {
    case FeeCode.DodudIruvova:
      return 'summary.cart.bags.fees.carryOn';
    case FeeCode.FirstBag:
    case BagSSRCodes.FirstBag:
      return 'summary.cart.bags.fees.checked.first';
    case FeeCode.SecondBag:
    case BagSSRCodes.SecondBag:
      return 'summary.cart.bags.fees.checked.second';
    case FeeCode.ThirdBag:
    case BagSSRCodes.ThirdBag:
      return 'summary.cart.bags.fees.checked.third';
    case FeeCode.HST:
      return 'summary.cart.bags.fees.hst';
    case FeeCode.QST:
      return 'summary.cart.bags.fees.qst';
    case FeeCode.GST:
      return 'summary.cart.bags.fees.gst';
    default:
      return 'summary.cart.bags.taxes';
  }
}
