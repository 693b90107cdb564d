export { formatMinuteAndSecond } from './formatMinuteAndSecond';
export { usePageTimeout } from './usePageTimeout';
