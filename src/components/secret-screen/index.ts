export { copySecret } from './copySecret';
export { SecretScreen } from './SecretScreen';
