export { BaseTextInputState, getFieldState } from '../Field';
export { BaseTextInput, type BaseTextInputProps, type BaseTextInputRef } from './BaseTextInput';
export type { TextCallback } from './useBaseTextInput';
