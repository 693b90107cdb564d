import { useNavigation } from '@/core/navigation';
import { Typography } from '@/design-system/first';
import { formatMinuteAndSecond, usePageTimeout } from '../../shared/countdown';
import { CardsRoutes } from '../routeNames';
import { useSecondsRemaining } from './secondsRemaining';

/** How long secrets may be looked at in all. */
const LIMIT = 120;

type ExpiresInProps = { timeoutSeconds: number; onPageTimeout: () => void };

function ExpiresIn({ timeoutSeconds, onPageTimeout }: ExpiresInProps) {
  const [, setHeld] = useSecondsRemaining();
  // Held at each second: the next screen opens before this one hears that it has been left.
  const { secondsRemaining } = usePageTimeout(timeoutSeconds, onPageTimeout, setHeld);
  return (
    <Typography variant="small" textAlign="center">
      This screen expires in{' '}
      <Typography variant="smallHighlight">{formatMinuteAndSecond(secondsRemaining)}</Typography>
    </Typography>
  );
}

type Props = {
  walletId: string;
  /** A secret has been shown on this screen. */
  hasBegun: boolean;
};

/**
 * The line with the time that is left, above a card's secrets. It begins with the first secret that is shown, and goes
 * on from screen to screen. At its end, the customer is back at the cards.
 */
export function SecretTime({ walletId, hasBegun }: Props) {
  const { popTo } = useNavigation();
  const [held] = useSecondsRemaining();
  // The way back from the cards mustn't lead here.
  const end = () => popTo(CardsRoutes.WalletCards, { walletId });
  if (hasBegun || held > 0) return <ExpiresIn timeoutSeconds={held || LIMIT} onPageTimeout={end} />;
  // What stands below doesn't move when the time starts.
  return <Typography variant="small"> </Typography>;
}
