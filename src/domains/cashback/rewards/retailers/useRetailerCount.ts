import { useOTPResponse } from '@/components/response-handler';
import { useCbcGetRetailerCountNearestFiveQuery } from './retailers.generated';

/** What is said while the number isn't known. */
const AT_LEAST = 20;

/** How many partners there are, to the nearest five. */
export function useRetailerCount() {
  const result = useCbcGetRetailerCountNearestFiveQuery();
  useOTPResponse({ data: result });
  return result.data?.cbcGetRetailerCountNearestFive || AT_LEAST;
}
