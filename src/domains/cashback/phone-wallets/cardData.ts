import { captureException } from '@/core/crash';
import { withoutEntries } from '@/core/crash/privacy';
import { client } from '@/core/graphql/client';
import type { CardDataParameters } from '@/core/platform/phone-wallets';
import { CbcGenerateTimeBasedSecretDocument } from './phoneWallets.generated';
import type { PhoneWalletCard } from './types';

type Card = Pick<PhoneWalletCard, 'id' | 'providerId'>;

export const reportWalletFailure = (error: unknown) =>
  captureException(error, { tags: { namespace: 'cashback' } });

/** The secret stays out of the cache, which would keep it. */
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
  /** What the report says if the API gives no secret. */
  withoutSecret?: string;
};

/** The kit may quote what it was told, and errors are reported. */
function withoutCardData(error: unknown, { cardSecret }: CardDataParameters) {
  const { message = String(error), code } = error as { message?: string; code?: unknown };
  return Object.assign(new Error(withoutEntries(message, { cardSecret })), { code });
}

/**
 * Lets the provisioning kit do something with a card. What opens the card is fetched for this one call, goes straight
 * to the kit and is kept nowhere.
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
