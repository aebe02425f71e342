export { CardHeader } from './CardHeader';
export { StationName } from './StationName';
export { TimeLines } from './TimeLines';
export { type CardTime, showTime, TIME_LABELS } from './timeTexts';
