import { captureException } from '@/core/crash';
import { withoutEntries } from '@/core/crash/privacy';
import { client } from '@/core/graphql/client';
import type { CardDataParameters } from '@/core/platform/phone-wallets';
import { CbcGenerateTimeBasedSecretDocument } from './phoneWallets.generated';
import type { PhoneWalletCard } from './types';

type Card = Pick<PhoneWalletCard, 'id' | 'providerId'>;

export const reportWalletFailure = (error: unknown) =>
  captureException(error, { tags: { namespace: 'cashback' } });

/** Fetches a time-based secret for the card. It must not stay in the cache. */
async function fetchSecret(cardId: string) {
  const { data } = await client.mutate({
    mutation: CbcGenerateTimeBasedSecretDocument,
    variables: { cardId },
    context: { withCastleToken: true },
    fetchPolicy: 'no-cache',
  });
  return data?.cbcGenerateTimeBasedSecret;
}

type Options = {
  fetch?: typeof fetchSecret;
  /** The error message if the API returns no secret. */
  withoutSecret?: string;
};

/** Removes the secret from an error of the provisioning kit, since errors are reported. */
function withoutCardData(error: unknown, { cardSecret }: CardDataParameters) {
  const { message = String(error), code } = error as { message?: string; code?: unknown };
  return Object.assign(new Error(withoutEntries(message, { cardSecret })), { code });
}

/**
 * Calls a function of the provisioning kit with the card's data. The secret is fetched for this call only, and isn't
 * stored.
 */
export async function withCardData<Result>(
  { id, providerId }: Card,
  act: (parameters: CardDataParameters) => Promise<Result>,
  { fetch = fetchSecret, withoutSecret = 'Unable to generate card secret' }: Options = {},
): Promise<Result> {
  if (!providerId) throw new Error('Paymentology card provider ID missing');
  const cardSecret = await fetch(id);
  if (!cardSecret) throw new Error(withoutSecret);
  const parameters = { type: 'SECRET', cardId: String(providerId), cardSecret } as const;
  return act(parameters).catch((error: unknown) => {
    throw withoutCardData(error, parameters);
  });
}

export const holderName = ({
  holderDetails: { firstName, lastName },
}: Pick<PhoneWalletCard, 'holderDetails'>) => `${firstName} ${lastName}`;
