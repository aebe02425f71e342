export { ToggleButton } from './ToggleButton';
export type { ToggleButtonProps } from './useToggleButton';
