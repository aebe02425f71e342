export { FormScrollView } from './FormScrollView';
export { useFieldError } from './useFieldError';
export { useFields } from './useFields';
export { useValidatedForm, type ValidatedForm } from './useValidatedForm';
