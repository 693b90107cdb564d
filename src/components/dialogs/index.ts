export { ConfirmAlert } from './ConfirmAlert';
export { InfoAlert } from './InfoAlert';
