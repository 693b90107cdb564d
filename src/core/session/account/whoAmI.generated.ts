/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../graphql/schema.generated';

import { lazyQueryHook, operation, queryHook } from '@/core/graphql/operations';
export type WhoAmIQueryVariables = Exact<{ [key: string]: never; }>;


export type WhoAmIQuery = { whoAmI: { token: { expiresAt: string }, principal: { customer: { accountID: string, accountNumber: string } | null } } };

export const WhoAmIDocument = operation<WhoAmIQuery, WhoAmIQueryVariables>("query WhoAmI {\n  whoAmI {\n    token {\n      expiresAt\n    }\n    principal {\n      customer {\n        accountID\n        accountNumber\n      }\n    }\n  }\n}");
export const useWhoAmIQuery = queryHook(WhoAmIDocument);
export const useWhoAmILazyQuery = lazyQueryHook(WhoAmIDocument);