/*
 * Fetches a card's number, security code or PIN in encrypted form, decrypts it on the device and
 * shows it. The exported secret components differ in the query they run and the fields they read;
 * each hands its response to SecureValue, which decrypts with the session key from the props and
 * chooses between the secret and a link to try again. The queries send sessionId, the encrypted
 * form of the key, while the key itself goes to useDecryptValue.
 */
import { Loader, TextLink } from '@/design-system/first';
import { ResponseHandler } from '@/components/response-handler';
import type { QueryState } from '@/components/hooks';
import { SecureValueText } from './SecureValueText';
import { useGetSecureCvv2Query, useGetSecurePanQuery, useGetSecurePinQuery } from './secrets.generated';
import { useDecryptValue, type Kind } from './useDecryptValue';

type Props = {
  cardId: string;
  /** The session key, encrypted for the card service. */
  sessionId: string;
  /** The session key itself. */
  session: string;
  onDecrypted: (value: string) => void;
  /** Tries again with a new session key. */
  onRenew: () => Promise<void>;
};

const context = { withCastleToken: true };

export function SecurePAN(props: Props) {
  const { cardId, sessionId } = props;
  const response = useGetSecurePanQuery({ variables: { sessionId, cardId }, context });
  // Until data arrives, both fields are undefined, which useDecryptValue takes as nothing to
  // decrypt yet, not as a failure.
  const { securePAN, initializationVector } = response.data?.cbcPan ?? {};
  return (
    <SecureValue
      {...props}
      {...{ response, initializationVector }}
      valueType="PAN"
      encryptedValue={securePAN}
    />
  );
}

export function SecureCVV(props: Props) {
  const { cardId, sessionId } = props;
  const response = useGetSecureCvv2Query({ variables: { sessionId, cardId }, context });
  const { secureCvv2, initializationVector } = response.data?.cbcCvv2 ?? {};
  return (
    <SecureValue
      {...props}
      {...{ response, initializationVector }}
      valueType="CVV"
      encryptedValue={secureCvv2}
    />
  );
}

export function SecurePIN(props: Props) {
  const { cardId, sessionId } = props;
  const response = useGetSecurePinQuery({ variables: { sessionId, cardId }, context });
  const { securePin, initializationVector } = response.data?.cbcPin ?? {};
  return (
    <SecureValue
      {...props}
      {...{ response, initializationVector }}
      valueType="PIN"
      encryptedValue={securePin}
    />
  );
}

type ValueProps = Props & {
  response: QueryState;
  valueType: Kind;
  encryptedValue?: string;
  initializationVector?: readonly number[];
};

/** Shows a secret, or a link to try again. */
function SecureValue({ response, onRenew, ...secret }: ValueProps) {
  // The rest object also carries onDecrypted, so the hook can pass the readable value to the owner
  // of these props.
  const { value, hasFailed } = useDecryptValue(secret);
  // A response can come without its ciphertext. The hook doesn't count that as a failure, so it is
  // caught here and leads to the retry link. While data is still undefined this stays false, and
  // ResponseHandler decides what to show.
  const isMissing = Boolean(response.data) && !secret.encryptedValue;
  if (hasFailed || isMissing) return <TryAgain onTryAgain={() => void onRenew()} />;
  return (
    <ResponseHandler
      // A retry needs a new session key: the service would refuse this one again.
      data={{ ...response, refetch: onRenew }}
      loadingComponent={Waiting}
      errorComponent={TryAgain}
      noConnectionComponent={TryAgain}
      awaitingAuthComponent={Waiting}
    >
      <SecureValueText value={value} textType={secret.valueType} />
    </ResponseHandler>
  );
}

const Waiting = () => <Loader aria-label="Loading" />;

export const TryAgain = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <TextLink role="button" onPress={onTryAgain}>
    Try again
  </TextLink>
);
