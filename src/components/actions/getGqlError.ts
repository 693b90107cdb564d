export const DEFAULT_ERROR_MESSAGE =
  'We were unable to process your request at this time. Please try again later';

type Failure =
  | { errors?: readonly { extensions?: { exception?: { problems?: object } } }[] }
  | null
  | undefined;

/** The messages for the customer in an error of the API, or a general apology. */
export function getGqlError(failure: unknown): string {
  const { errors = [] } = (failure as Failure) ?? {};
  const texts = Array.isArray(errors)
    ? errors.map((error) => Object.values(error?.extensions?.exception?.problems ?? {}).join(','))
    : [];
  return texts.filter(Boolean).join('\n') || DEFAULT_ERROR_MESSAGE;
}
