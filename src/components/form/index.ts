export { numberEntry } from './numberEntry';
export { SubmitButton } from './SubmitButton';
export { TextField } from './TextField';
export { useSchemaForm } from './useSchemaForm';
