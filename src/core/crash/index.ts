export { captureException, captureMessage } from '@/core/platform/crash-reporter';
export { handleGraphQLError } from './handleGraphQLError';
export { initSentry } from './initSentry';
export { addDebugBreadcrumb, getRoutingInstrumentation, setRouteName } from './report';
