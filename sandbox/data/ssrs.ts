/** The codes of special services, by group. Their prices are in `prices.ts`. */
export const SSR_GROUPS: Readonly<Record<string, readonly string[]>> = {
  BAGS: ['CABG', '1BAG', '2BAG', '3BAG', 'BIKE', 'WEAP', 'BDL'],
  MEALS: [],
  TRAVELLERS: ['INF', 'PETC', 'UMNR', 'BLND', 'DEAF', 'WCHR', 'MEDA', 'OXYG', 'ESAN'],
};
