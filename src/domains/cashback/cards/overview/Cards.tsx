/*
 * Frames the cards page: the header and its settings button stand outside the loading state, and
 * the body is either the missing-wallet page or the carousel.
 */
import { LoadingOverlaySpinner } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { SettingsButton, WalletMissing } from '../../wallet';
import { CardsScreen } from './CardsScreen';
import { useCards } from './useCards';

/** The cards of a wallet, with the settings of each. */
export function Cards() {
  // CardsScreen receives the whole result by spread, so both work on one call of useCards and
  // share its selection and busy state.
  const screen = useCards();
  return (
    <>
      <NavigationContainer title="Cashback" headerRight={<SettingsButton walletId={screen.walletId} />}>
        <ResponseHandler data={screen.results} title="Loading your wallet...">
          {screen.isMissing ? <WalletMissing /> : <CardsScreen {...screen} />}
        </ResponseHandler>
      </NavigationContainer>
      {screen.isBusy && <LoadingOverlaySpinner />}
    </>
  );
}
