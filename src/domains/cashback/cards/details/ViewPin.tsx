/*
 * Shows the PIN of one card inside a `SecretVisit`, with a button in its place while it isn't
 * revealed. The route's parameters decide how the screen begins and where it leads. Someone who
 * pressed "View PIN" on the details screen arrives with `isAsked`, and the PIN is then the visit's
 * first secret. Otherwise nothing is revealed until the button calls `reveal`.
 */
import { View } from 'react-native';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { InformationMediumContainedIcon, UnlockIcon } from '@/design-system/icons';
import { WalletRoutes } from '../../wallet/routeNames';
import { useIconStyle } from '../overview/useIconStyle';
import { CardsRoutes } from '../routeNames';
import { Secret } from './Secret';
import { SecretVisit } from './SecretVisit';

export const TEST = { SCREEN: 'cashback-view-pin-screen' };

/** Shows a card's PIN. After a return to the screen or the app, the customer has to ask for it again. */
export function ViewPin() {
  const styles = useStyles();
  const { color } = useIconStyle();
  // `secondaryToActivate` matters only together with `comingFromActivation`, as it is just handed
  // on to the next step of the activation.
  const { walletId, cardId, isAsked, secondaryToActivate, comingFromActivation } = useRouteParams(
    CardsRoutes.ViewPin,
  );
  const { navigate } = useNavigation();
  // Done leads forward and not back: to the last step of the activation if the customer came from
  // there, and otherwise to the dashboard, even if the card's details were open before.
  const leave = () =>
    comingFromActivation
      ? navigate(CardsRoutes.OneFinalThing, { secondaryToActivate })
      : navigate(WalletRoutes.Dashboard);

  return (
    <SecretVisit cardId={cardId} walletId={walletId} first={isAsked ? 'PIN' : undefined}>
      {(secrets) => (
        <View testID={TEST.SCREEN} style={styles.page}>
          <View style={styles.middle}>
            <UnlockIcon size={48} color={color} />
            <Typography variant="h3" role="heading">
              Your PIN
            </Typography>
            <View style={styles.pin}>
              {secrets.revealed === 'PIN' ? (
                <Secret kind="PIN" secrets={secrets} />
              ) : (
                <Button size="small" mode="outlined" onPress={() => secrets.reveal('PIN')}>
                  View PIN
                </Button>
              )}
            </View>
            <View>
              <Typography textAlign="center">This is your current PIN.</Typography>
              <Typography textAlign="center">You can change your PIN at any ATM.</Typography>
            </View>
            <View style={styles.advice}>
              <InformationMediumContainedIcon color={color} />
              <Typography>Never share your card PIN with anyone.</Typography>
            </View>
          </View>
          <Button onPress={leave}>Done</Button>
        </View>
      )}
    </SecretVisit>
  );
}

/**
 * The minimum height of `pin` holds the texts below in place when the button gives way to the PIN,
 * whose line is only 26 points high.
 */
const useStyles = makeStyles((theme) => ({
  page: { flexGrow: 1, padding: theme.spacing(2) },
  middle: { flexGrow: 1, alignItems: 'center', gap: theme.spacing(2), paddingBottom: theme.spacing(3) },
  pin: { alignItems: 'center', justifyContent: 'center', minHeight: 56 },
  advice: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(1), marginTop: theme.spacing(2) },
}));
