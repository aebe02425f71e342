export { getSeasonPictureSuffix } from './getCurrentSeason';
