export { HIDE_WEB_APP_HEADER_AND_FOOTER_CSS } from '@/components/web-view/webAppStyle';
export { WebView, WEBVIEW_APP_NAME } from './WebView';
