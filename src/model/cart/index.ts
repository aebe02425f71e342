export { filterShoppingCartPriceDetails, getBundlesTotal, getCart } from './cart';
export { getJourneysFeeBreakDown } from './journeySections';
export { getPriceDetails, getPriceTotalAmount } from './priceDetails';
export { getPriceDetailsTypeLocalizableId, getPriceTitleLocalizableId } from './priceLabels';
export { omitUnpaidFees } from './unpaidFees';
export { addUnsavedItem, removeUnsavedItem } from './unsavedItems';
