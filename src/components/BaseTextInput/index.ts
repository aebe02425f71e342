export { BaseTextInput, type BaseTextInputProps, type BaseTextInputRef } from './BaseTextInput';
export type { TextCallback } from './useBaseTextInput';
