export { FormScrollView } from './FormScrollView';
export { type ValidatedForm, useValidatedForm } from './useValidatedForm';
export { useFieldError } from './useFieldError';
export { useFields } from './useFields';
