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

type Props = LoadingProps &
  ConnectionProps &
  OTPProps &
  ErrorProps & {
    /** The result of the query whose answer the body shows. */
    data: QueryState;
    children?: ReactNode;
  };

/**
 * Stands between a customer and a blank page: shows that the answer is on its way, or why it can't come and how to
 * try again. Once the body is there it stays, whatever becomes of a refetch, since something may be running in it.
 */
export function ResponseHandler(props: Props) {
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
