import type { BoardingPassSegment } from '@/model/records';

/** How security has judged a passenger, on each leg of a boarding pass. */
export enum BrevanBPPRStatusEnum {
  Clear = '0',
  Inhibited = '1',
  Selectee = '2',
  TSAPreCheck = '3',
  Invalid = '4',
}

/** To be searched before the flight. */
export const isSelectee = ({ legs }: BoardingPassSegment): boolean =>
  legs.some(({ bppr }) => bppr === BrevanBPPRStatusEnum.Selectee);
