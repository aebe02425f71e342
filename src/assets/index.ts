export { WalkToGate } from './checkIn/WalkToGate';
export { getCityPicture } from './cities/cityPictures';
export { Icon } from './icons/Icon';
export { type IconName, iconNames } from './icons/icons';
export { LoadingRing } from './mrBrevan/LoadingRing';
export { Picture } from './Picture';
export { pictures, type PictureName } from './pictures';
export { FirstLaunchAnimation } from './welcome/FirstLaunchAnimation';
export { WelcomeBackAnimation } from './welcome/WelcomeBackAnimation';
