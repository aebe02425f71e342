export { onAnimationFade, onAnimationSlideToTop } from './onAnimation';
