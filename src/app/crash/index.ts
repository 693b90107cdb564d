export { captureException, captureMessage } from '@/app/platform/crash-reporter';
export { beforeSend } from './beforeSend';
export { handleGraphQLError } from './handleGraphQLError';
export { initSentry } from './initSentry';
export { addDebugBreadcrumb, getRoutingInstrumentation, setRouteName } from './report';
export { SentryProvider } from './SentryProvider';
