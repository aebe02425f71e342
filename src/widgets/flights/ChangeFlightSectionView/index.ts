export { type AdvisoryInfo, ChangeFlightSectionView } from './ChangeFlightSectionView';
