/*
 * Lists the active consents of the customer, with the dates between which each one holds and a
 * button to revoke it. The wallet id from the route goes into the lookup of the consents and on to
 * the revoke screen. Nothing is revoked here: the button only opens the screen that asks for
 * confirmation.
 */
import { View } from 'react-native';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { EmptyPage } from '@/components/empty-page';
import { PageLoader } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Button, DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { formatUkDate } from '@/components/formatters';
import { CardsRoutes } from '../routeNames';
import { useActiveConsents } from './useActiveConsents';
import { useConsentsOffered } from './useConsentsOffered';

/**
 * `CONSENT` is a prefix. Each revoke button adds its consent's id, so a test can find one among
 * several.
 */
export const TEST = {
  SCREEN: 'open-banking-consents-screen',
  EMPTY: 'open-banking-consents-empty',
  CONSENT: 'open-banking-consent',
};

/**
 * Used by both the early loader and the response handler, so the text doesn't change when one
 * takes over from the other.
 */
const LOADING = 'Loading your open banking consents';

/**
 * The day comes first and the hours run to 23: 9:07 in the evening of 5 March 2025 reads
 * 05/03/2025 21:07.
 */
export const formatDate = (value: string) => formatUkDate(value, 'DD/MM/YYYY HH:mm');

/** The services that may read the customer's account. */
export function OpenBankingConsents() {
  const styles = useStyles();
  const { walletId } = useRouteParams(CardsRoutes.OpenBankingConsents);
  const { navigate } = useNavigation();
  // Has to come before `useActiveConsents`, which takes the result. The early return stands below
  // both, because React needs the same hooks to run on each render.
  const isOffered = useConsentsOffered();
  // `consents` is read without a null check, so the hook has to give an array even when there is
  // no data. An empty one shows the page that says there are no consents.
  const { response, consents } = useActiveConsents(walletId, isOffered);
  if (!isOffered) return <PageLoader title={LOADING} />;
  return (
    <NavigationContainer title="Open banking consents">
      <ResponseHandler data={response} title={LOADING}>
        {consents.length === 0 ? (
          <EmptyPage testID={TEST.EMPTY}>You have no active open banking consents.</EmptyPage>
        ) : (
          <View testID={TEST.SCREEN} style={styles.page}>
            <Typography>
              The following financial institutions have your permission to share your cashback card data, in
              order to provide personalised financial services.
            </Typography>
            <Typography>You may revoke any of these services in the list below.</Typography>
            {consents.map(({ id, tppName, accessGrantedAt, accessExpiresAt }) => (
              <View key={id} style={styles.consent}>
                <View style={styles.line}>
                  <Typography variant="bodyHighlight" style={styles.name}>
                    {tppName}
                  </Typography>
                  <Button
                    size="small"
                    mode="outlined"
                    testID={`${TEST.CONSENT}-${id}`}
                    aria-label={`Revoke ${tppName}`}
                    onPress={() => navigate(CardsRoutes.OpenBankingRevokeConsent, { id, walletId })}
                  >
                    Revoke
                  </Button>
                </View>
                <Fact label="Access Granted At:" value={formatDate(accessGrantedAt)} />
                <Fact label="Access Expires At:" value={formatDate(accessExpiresAt)} />
              </View>
            ))}
          </View>
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}

/**
 * A label and its value at opposite ends of a row. It shares the `line` style with the row of the
 * name and button, so a change there alters both.
 */
function Fact({ label, value }: { label: string; value: string }) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Typography variant="smallHighlight">{label}</Typography>
      <Typography variant="small">{value}</Typography>
    </View>
  );
}

/**
 * The border needs one colour for the light theme and one for the dark, hence the dynamic variant
 * of the style helper.
 */
const useStyles = makeDynamicStyles((theme) => ({
  page: { gap: theme.spacing(2), padding: theme.spacing(2) },
  consent: {
    gap: theme.spacing(1),
    paddingTop: theme.spacing(2),
    borderTopWidth: 1,
    borderTopColor: DynamicValue(colors.purple100, colorsDark.grey300),
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.spacing(2),
  },
  // Breaks a long word, which would push the button off the page.
  name: { flexShrink: 1, minWidth: 0 },
}));
