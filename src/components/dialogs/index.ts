export { asks, ConfirmAlert } from './ConfirmAlert';
export { InfoAlert } from './InfoAlert';
