export { numberEntry } from './numberEntry';
export { TextField } from './TextField';
export { useSchemaForm } from './useSchemaForm';
