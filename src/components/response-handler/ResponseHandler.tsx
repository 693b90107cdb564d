import type { ReactNode } from 'react';
import type { QueryState } from '../hooks/queryState';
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
    /** The results of the queries that the body needs: one, or all of them. */
    data: QueryState | readonly QueryState[];
    children?: ReactNode;
  };

/**
 * Shows the body once its queries have data. Until then it shows that they are loading, or why they can't load and
 * how to try again, which repeats all that have failed. Once shown, the body stays even if a refetch fails, since the
 * customer may be in the middle of something.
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
