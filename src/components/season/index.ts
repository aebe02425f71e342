export { getCurrentSeason } from './getCurrentSeason';
