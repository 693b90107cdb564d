export { copySecret } from './copySecret';
export { SecretScreen } from './SecretScreen';
export { useForbiddenCapture } from './useForbiddenCapture';
