import type { BoardingPassSegment } from '@/model/records';

/** Security's decision about a passenger, given for each leg of a boarding pass. */
export enum BrevanBPPRStatusEnum {
  Clear = '0',
  Inhibited = '1',
  Selectee = '2',
  TSAPreCheck = '3',
  Invalid = '4',
}

/** Whether security wants to search the passenger before the flight. */
export const isSelectee = ({ legs }: BoardingPassSegment): boolean =>
  legs.some(({ bppr }) => bppr === BrevanBPPRStatusEnum.Selectee);
