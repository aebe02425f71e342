export { TravelAdvisoryBanner } from './TravelAdvisoryBanner';
