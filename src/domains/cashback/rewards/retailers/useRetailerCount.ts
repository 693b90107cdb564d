import { useOTPResponse } from '@/components/response-handler';
import { useCbcGetRetailerCountNearestFiveQuery } from './retailers.generated';

/** Shown until the number is loaded. */
const AT_LEAST = 20;

/** The number of partners, rounded to the nearest five. */
export function useRetailerCount() {
  const result = useCbcGetRetailerCountNearestFiveQuery();
  useOTPResponse({ data: result });
  return result.data?.cbcGetRetailerCountNearestFive || AT_LEAST;
}
