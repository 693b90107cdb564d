export { captureException, captureMessage } from '@/app/platform/crash-reporter';
export { handleGraphQLError } from './handleGraphQLError';
export { initSentry } from './initSentry';
export { addDebugBreadcrumb, getRoutingInstrumentation, setRouteName } from './report';
