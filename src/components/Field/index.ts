export { AssistiveText } from './AssistiveText';
export { BaseTextInputState, getFieldState } from './fieldState';
export { PickerBox } from './PickerBox';
export { getFieldStyles } from './styles';
