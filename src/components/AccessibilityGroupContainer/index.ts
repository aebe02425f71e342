export { AccessibilityGroupContainer } from './AccessibilityGroupContainer';
