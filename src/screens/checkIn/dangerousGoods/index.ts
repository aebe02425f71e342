export { DangerousGoodsScreen } from './DangerousGoodsScreen';
