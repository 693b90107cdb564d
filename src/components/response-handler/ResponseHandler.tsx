import type { ReactNode } from 'react';
import type { QueryState } from '../hooks/useNetworkState';
import {
  ConnectionResponse,
  ErrorResponse,
  LoadingResponse,
  OTPResponse,
  type ConnectionProps,
  type ErrorProps,
  type LoadingProps,
  type OTPProps,
} from './layers';
import { useTogether } from './useTogether';

type Props = LoadingProps &
  ConnectionProps &
  OTPProps &
  ErrorProps & {
    /** The results of the queries whose answers the body shows: one, or all of them. */
    data: QueryState | readonly QueryState[];
    children?: ReactNode;
  };

/**
 * Stands between a customer and a blank page: shows that the answer is on its way, or why it can't come and how to
 * try again, which asks for all that has failed. Once the body is there it stays, whatever becomes of a refetch, since something may be running in it.
 */
export function ResponseHandler({ data, ...others }: Props) {
  const props = { ...others, data: useTogether([data].flat()) };
  return (
    <LoadingResponse {...props}>
      <ConnectionResponse {...props}>
        <OTPResponse {...props}>
          <ErrorResponse {...props} />
        </OTPResponse>
      </ConnectionResponse>
    </LoadingResponse>
  );
}
