import { useNavigation } from '@/core/navigation';
import { Typography } from '@/design-system/first';
import { formatMinuteAndSecond, usePageTimeout } from '../../shared/countdown';
import { CardsRoutes } from '../routeNames';
import { useSecondsRemaining } from './secondsRemaining';

/** Seconds for which a card's secrets can be viewed in all. */
const LIMIT = 120;

type ExpiresInProps = { timeoutSeconds: number; onPageTimeout: () => void };

function ExpiresIn({ timeoutSeconds, onPageTimeout }: ExpiresInProps) {
  const [, setHeld] = useSecondsRemaining();
  // Stored each second, since the next screen opens before this one loses the focus.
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
 * The countdown above a card's secrets. It starts with the first secret that is shown, and goes on when the next screen
 * opens. At its end, the customer returns to the cards.
 */
export function SecretTime({ walletId, hasBegun }: Props) {
  const { popTo } = useNavigation();
  const [held] = useSecondsRemaining();
  // `popTo` closes this screen, so that going back from the cards doesn't lead here.
  const end = () => popTo(CardsRoutes.WalletCards, { walletId });
  if (hasBegun || held > 0) return <ExpiresIn timeoutSeconds={held || LIMIT} onPageTimeout={end} />;
  // An empty line, so that the page doesn't jump when the countdown starts.
  return <Typography variant="small"> </Typography>;
}
