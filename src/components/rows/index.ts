export { Icon, ICON_SIZE, type RowIcon } from './Icon';
export { NavigateRow } from './NavigateRow';
export { Notification, type NotificationType, TYPE } from './Notification';
export { RowLoader } from './RowLoader';
export { RowTemplate, type RowTemplateProps } from './RowTemplate';
export { TextRow, type TextRowProps } from './TextRow';
export { useMergeStyles } from './useMergeStyles';
