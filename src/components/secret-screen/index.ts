export { SecretScreen } from './SecretScreen';
