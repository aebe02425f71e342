export { AssistiveText } from './AssistiveText';
export { BaseTextInputState, getFieldState } from './fieldState';
export { getFieldStyles } from './styles';
