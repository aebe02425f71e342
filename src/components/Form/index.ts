export { FormScrollView } from './FormScrollView';
export { type CheckedForm, useCheckedForm } from './useCheckedForm';
export { useFieldError } from './useFieldError';
export { useFields } from './useFields';
