/*
 * Plays the phone's wallet in the panel: it shows the cards held, sets how the wallet answers, and
 * sends the app a request to activate a chosen card. The cards to choose from come from the
 * sandbox server, while those held live in the phone's state. The chosen system decides which
 * wallet is shown and how a request travels: through `googleWalletLaunch` for Google, or as an
 * emitted link for Apple.
 */
import { useEffect, useState } from 'react';
import record from '@/core/record.json';
import { Choice, Group, Switch, usePhone } from './controls';
import { phone } from './phone';

type Card = { cardId: string; last4Digits: string; holderName: string; issuerTokenId: string };

/** The customer has typed a card into Google Wallet, which asks the app to activate it. */
function askByGoogle({ cardId, issuerTokenId }: Card) {
  // One call sets both, so no watcher sees the launch without the card that waits for activation.
  // The launch stays set until `sendUserToGoogleWallet` clears it.
  phone.set({
    googleWallet: { ...phone.state.googleWallet, [cardId]: 'TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION' },
    googleWalletLaunch: {
      action: `${record.bundleId}.ACTIVATE_TOKEN`,
      caller: 'com.google.android.gms',
      token: btoa(JSON.stringify({ tokenUniqueReference: issuerTokenId })),
    },
  });
}

function askByApple({ cardId, last4Digits }: Card) {
  // The same form as in `pushCardToAppleWallet`, so a card has one serial number however it was
  // added.
  const serialNumber = `pass-${cardId}`;
  // Drops an earlier pass of this card, so asking again puts it back to waiting instead of listing
  // it twice.
  const others = phone.state.appleWallet.filter((pass) => pass.serialNumber !== serialNumber);
  const pass = {
    serialNumber,
    passActivationState: 'requiresActivation',
    primaryAccountNumberSuffix: last4Digits,
  };
  // Must come before the link: `emit` calls its listeners at once, and they may look for the pass.
  phone.set({ appleWallet: [...others, pass] });
  phone.emit('link', `qv://cashback/add-to-wallet/apple?serialNumber=${serialNumber}`);
}

/** The phone's wallet: its cards, its answers, and its requests to the app. */
export function Wallets() {
  const { os, googleWallet, appleWallet } = usePhone();
  const [cards, setCards] = useState<Card[]>([]);
  const [chosen, setChosen] = useState(0);
  // Loads the cards once. If the request fails, the list stays empty and the request button stays
  // disabled.
  useEffect(() => {
    fetch('/servers/phone/wallet-cards').then(
      async (answer) => setCards(await answer.json()),
      () => {},
    );
  }, []);
  // Undefined while the list is empty, whatever the type says. The button below checks for that.
  const card = cards[chosen];
  const held =
    os === 'ios'
      ? appleWallet.map((pass) => `•••• ${pass.primaryAccountNumberSuffix}, ${pass.passActivationState}`)
      : Object.entries(googleWallet).map(([id, state]) => {
          // Shows the id in place of the digits while the cards are loading, or for a card that
          // the server doesn't list.
          const digits = cards.find(({ cardId }) => cardId === id)?.last4Digits ?? id;
          // For example, 'TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION' reads as "needs identity
          // verification".
          return `•••• ${digits}, ${state?.replace('TOKEN_STATE_', '').toLowerCase().replaceAll('_', ' ')}`;
        });

  return (
    <Group title={os === 'ios' ? 'Apple Wallet' : 'Google Wallet'}>
      {os === 'android' && <Switch name="isGoogleWalletMissing" label="Not installed" />}
      <Choice
        name="walletAnswer"
        label="Given a card"
        options={{
          ask: 'Ask me',
          accepted: 'Add it',
          unverified: 'Add it, unverified',
          refused: 'Refuse',
          broken: 'Break',
        }}
      />
      <label>
        Card
        <select value={chosen} onChange={({ target }) => setChosen(Number(target.value))}>
          {cards.map(({ cardId, holderName, last4Digits }, place) => (
            <option key={cardId} value={place}>
              {holderName} {last4Digits}
            </option>
          ))}
        </select>
      </label>
      <div className="phone-buttons">
        <button disabled={!card} onClick={() => (os === 'ios' ? askByApple : askByGoogle)(card!)}>
          Ask the app to activate it
        </button>
        <button onClick={() => phone.set({ googleWallet: {}, appleWallet: [] })}>Empty the wallet</button>
      </div>
      {held.map((text) => (
        <p key={text}>{text}</p>
      ))}
    </Group>
  );
}
