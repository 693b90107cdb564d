export { CardSchemeIcon } from './CardSchemeIcon';
