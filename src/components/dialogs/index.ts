export { asks, choose, ConfirmAlert } from './ConfirmAlert';
export { InfoAlert } from './InfoAlert';
