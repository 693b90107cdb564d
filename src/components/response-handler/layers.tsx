/*
 * Each layer shows its own view for one state of a query, and otherwise passes on its children.
 * `ResponseHandler` nests them in the order loading, connection, code, error, so the outermost one
 * that applies wins, and the layers inside it aren't mounted meanwhile. They all read the same
 * `data`, and the views for failures repeat the query through `retry`.
 */
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { useOTPResponse } from '@/components/response-handler/useOTPResponse';
import { makeStyles } from '@/design-system/first';
import { hasAnswer, isFirstLoad, retry, type QueryState } from '../hooks/queryState';
import { useConnectionResponse } from '../hooks/useConnectionResponse';
import { useErrorResponse } from '../hooks/useErrorResponse';
import { PageLoader } from '../loading/PageLoader';
import { AwaitingAuthorization } from './AwaitingAuthorization';
import { ConnectionError } from './ConnectionError';
import { NetworkError } from './NetworkError';

type Layer = { data: QueryState; children?: ReactNode };

export type LoadingProps = {
  title?: string;
  /** Gets `title` as a prop, if it has one. */
  loadingComponent?: ComponentType<{ title?: string }> | ComponentType;
};

export function LoadingResponse({
  data,
  title,
  loadingComponent = PageLoader,
  children,
}: Layer & LoadingProps) {
  const styles = useStyles();
  // The cast lets `title` be passed to either kind of component; one that takes no props ignores
  // it.
  const Loading = loadingComponent as ComponentType<{ title?: string }>;
  if (!isFirstLoad(data)) return children;
  // The page loader covers its parent, which needs a height for that. There is no content yet that it could dim.
  return Loading === PageLoader ? (
    <View style={styles.place}>
      <PageLoader title={title} style={styles.clear} />
    </View>
  ) : (
    <Loading title={title} />
  );
}

export type ConnectionProps = { noConnectionComponent?: ComponentType<{ onTryAgain: () => void }> };

export function ConnectionResponse({
  data,
  noConnectionComponent: NoConnection = ConnectionError,
  children,
}: Layer & ConnectionProps) {
  // True lets the children through. `useErrorResponse` below works the other way round: its true
  // brings up the failure view.
  if (useConnectionResponse({ data })) return children;
  return <NoConnection onTryAgain={() => retry(data.refetch)} />;
}

export type OTPProps = { awaitingAuthComponent?: ComponentType<{ onRetry: () => void }> };

export function OTPResponse({
  data,
  awaitingAuthComponent: Awaiting = AwaitingAuthorization,
  children,
}: Layer & OTPProps) {
  const isAwaited = useOTPResponse({ data });
  // A query that already has an answer keeps its body while a refetch waits for a code, so that
  // what the customer has typed isn't lost.
  if (!isAwaited || hasAnswer(data)) return children;
  return <Awaiting onRetry={() => retry(data.refetch)} />;
}

export type ErrorProps = { errorComponent?: ComponentType<{ onTryAgain: () => void }> };

export function ErrorResponse({
  data,
  errorComponent: Failure = NetworkError,
  children,
}: Layer & ErrorProps) {
  if (!useErrorResponse({ data })) return children;
  return <Failure onTryAgain={() => retry(data.refetch)} />;
}

const useStyles = makeStyles(() => ({
  place: { alignSelf: 'stretch', flexGrow: 1, minHeight: 160 },
  clear: { backgroundColor: 'transparent' },
}));
