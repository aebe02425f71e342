export { LoadingScene } from './LoadingScene';
