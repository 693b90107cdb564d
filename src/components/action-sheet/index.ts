export { ACTION_SHEET_BACKGROUND_ID, ACTION_SHEET_CONTENT_ID, ActionSheet } from './ActionSheet';
