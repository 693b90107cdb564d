import type { ApolloLink } from '@apollo/client';

declare module '@apollo/client' {
  interface DefaultContext {
    headers?: Record<string, string>;
    /** Asks for a fresh fraud-prevention token on this operation. */
    withCastleToken?: boolean;
  }
}

/** Adds headers to those of the other links. */
export function setHeaders(operation: ApolloLink.Operation, headers: Record<string, string>) {
  operation.setContext((context) => ({ headers: { ...context.headers, ...headers } }));
}

export const bearer = (accessToken: string) => (accessToken ? `Bearer ${accessToken}` : '');
