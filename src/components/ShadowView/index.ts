export { ShadowView } from './ShadowView';
