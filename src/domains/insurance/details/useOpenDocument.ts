/*
 * Gives components a function that opens a document's screen. A null url becomes '', for which
 * that screen shows its placeholder.
 */
import { useNavigation } from '@/core/navigation';
import { InsuranceRoutes } from '../routeNames';
import type { Policy } from './types';

type Document = NonNullable<NonNullable<Policy['documents']>[number]>;

export function useOpenDocument() {
  const { navigate } = useNavigation();
  return ({ url, name }: Document) =>
    navigate(InsuranceRoutes.PolicyDocument, { documentUrl: url ?? '', documentName: name });
}
