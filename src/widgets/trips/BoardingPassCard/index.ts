export { BoardingPassCard } from './BoardingPassCard';
export { BOARDING_PASS_WIDTH } from './styles';
