import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@/app/navigation';
import { Typography } from '@/design-system/first';
import { formatMinuteAndSecond, usePageTimeout } from '../../countdown';
import { CashbackRoutes } from '../../routeNames';
import { useSecondsRemaining } from './secondsRemaining';

/** How long secrets may be looked at in all. */
const LIMIT = 120;

type Props = {
  timeoutSeconds: number;
  /** Told what is left when the customer leaves the screen. */
  onUnfocus: (seconds: number) => void;
  onPageTimeout: () => void;
};

export function ExpiresIn({ timeoutSeconds, onUnfocus, onPageTimeout }: Props) {
  const { secondsRemaining, getSecondsRemaining } = usePageTimeout(timeoutSeconds, onPageTimeout);
  const isFocused = useIsFocused();
  const leave = useEffectEvent(() => onUnfocus(getSecondsRemaining()));
  useEffect(() => {
    if (isFocused) return () => leave();
  }, [isFocused]);
  return (
    <Typography variant="small" textAlign="center">
      This screen expires in{' '}
      <Typography variant="smallHighlight">{formatMinuteAndSecond(secondsRemaining)}</Typography>
    </Typography>
  );
}

/**
 * The line with the time that is left, above a card's secrets. It begins with the first secret that is shown, and goes
 * on from screen to screen. At its end, the customer is back at the cards.
 */
export function useSecretTime(walletId: string) {
  const { popTo } = useNavigation();
  const [held, setHeld] = useSecondsRemaining();
  const [isAuthenticated, setAuthenticated] = useState(false);
  const end = () => {
    setHeld(0);
    setAuthenticated(false);
    // The way back from the cards mustn't lead here.
    popTo(CashbackRoutes.WalletCards, { walletId });
  };
  const line =
    isAuthenticated || held > 0 ? (
      <ExpiresIn timeoutSeconds={held || LIMIT} onUnfocus={setHeld} onPageTimeout={end} />
    ) : (
      // What stands below doesn't move when the time starts.
      <Typography variant="small"> </Typography>
    );
  return { line, start: () => setAuthenticated(true) };
}
