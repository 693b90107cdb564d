/*
 * Tests card activation through the whole app against the sandbox, and the digit input on its own.
 * The first three tests open the activation screen as Omar, take the right code from the sandbox's
 * card data and, where needed, add a fault just before submitting. The last one renders the input
 * in a small component that holds its value.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { activationCode } from '@sandbox/cashback/cards/data';
import { cardAccount, newCard } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { CardsRoutes } from '../routeNames';
import { TEST } from './ActivationSteps';
import { DiscreteNumberInput } from './DiscreteNumberInput';
import { TEST as FINAL } from './OneFinalThing';

const app = testApp();
const { sandbox } = app;

/**
 * Returns the sandbox's own wallet, not a copy: cards pushed into it appear in the app, and a
 * card's status changes here when the app activates it.
 */
const omarsWallet = () => {
  const omar = sandbox.world.customers.find(({ firstName }) => firstName === 'Omar')!;
  return cardAccount(sandbox.world, omar).wallets[0]!;
};

/**
 * Call it before openActivation, so that the wallets are loaded with both cards. It returns the
 * first card and then the new one.
 */
function addSecondCard() {
  const { cards } = omarsWallet();
  const holder = { ...cards[0]!.holderDetails, id: 'lena', firstName: 'Lena' };
  cards.push(newCard({ id: 'second', holder, isMainCardHolder: false, now: sandbox.world.now() }));
  return cards;
}

async function openActivation(params = {}) {
  await app.open({ customer: 'Omar' });
  await app.go(CardsRoutes.Activation, params);
  await screen.findByTestId(TEST.SCREEN);
}

const FIRST_DIGIT = `${TEST.CODE}_0`;
/**
 * Reads the values only, so a field with the focus would add nothing to the string. A complete
 * code gives up the focus, which makes all six digits readable.
 */
const digits = () =>
  [0, 1, 2, 3, 4, 5]
    .map((place) => screen.getByTestId<HTMLInputElement>(`${TEST.CODE}_${place}`).value)
    .join('');

test('Two cards are activated one after the other, and an activated card can’t be selected again', async () => {
  const [first, second] = addSecondCard();
  await openActivation();
  await app.press(`${TEST.SELECTION}-${first!.id}`);
  await app.press(TEST.NEXT);
  screen.getByText('cancel your old one, as well as any partner card');

  // The space is dropped, and the six digits left fill the code from its first field.
  await app.type(FIRST_DIGIT, '111 111');
  await app.press(TEST.SUBMIT);
  await screen.findByText("This activation code doesn't match your card. Please try again.");
  // The typed code stays while the terms are open.
  await app.pressText('Terms and Conditions');
  await waitFor(() => expect(app.route()).toBe(CardsRoutes.Terms));
  await app.goBack();
  expect(digits()).toBe('111111');

  const code = activationCode(first!);
  await app.type(FIRST_DIGIT, `${code.slice(0, 3)} ${code.slice(3)}`);
  await app.press(TEST.SUBMIT);
  await app.pressText('Get PIN later');
  expect(first!.status).toBe('ACTIVE');
  // Two codes were submitted, but the refused one must not count as an activation.
  expect(await app.events('cashback_card_activated')).toHaveLength(1);

  await app.press(FINAL.ACTIVATE_SECOND_CARD_BUTTON);
  await app.press(`${TEST.SELECTION}-${second!.id}`);
  // The first card is active now, so it is no longer among the candidates.
  expect(screen.queryByTestId(`${TEST.SELECTION}-${first!.id}`)).toBeNull();
  await app.press(TEST.NEXT);
  // The first card's code must not be left over for the second.
  expect(digits()).toBe('000000');
  await app.type(FIRST_DIGIT, activationCode(second!));
  await app.press(TEST.SUBMIT);
  await app.pressText('Get PIN later');
  await screen.findByTestId(FINAL.SCREEN);
  // No candidate was left after the second card, so secondaryToActivate is false.
  expect(screen.queryByTestId(FINAL.ACTIVATE_SECOND_CARD_BUTTON)).toBeNull();
});

test('If the response to an activation is lost, the card is shown as activated', async () => {
  const card = omarsWallet().cards[0]!;
  await openActivation({ cardIdToActivate: card.id });
  await app.type(FIRST_DIGIT, activationCode(card));
  // The card is activated but the reply never arrives, so only the check of the card's status can
  // tell that it worked.
  sandbox.faults.add({ operation: 'CbcActivateCard', kind: 'lost', times: 1 });
  await app.press(TEST.SUBMIT);
  await screen.findByText('Your card is activated');
});

test('A lost connection isn’t shown as a wrong code', async () => {
  const card = omarsWallet().cards[0]!;
  await openActivation({ cardIdToActivate: card.id });
  await app.type(FIRST_DIGIT, activationCode(card));
  // Here the card isn't activated, so the check can't confirm anything and the outcome stays open.
  sandbox.faults.add({ operation: 'CbcActivateCard', kind: 'drop', times: 1 });
  await app.press(TEST.SUBMIT);
  await screen.findByText(/^We don't know yet whether your card was activated/);
  // The code stays, so the customer can try again without typing it anew.
  expect(digits()).toBe(activationCode(card));
});

function Code({ onBlur }: { onBlur: () => void }) {
  // Starts empty, which the input shows as 0000.
  const [value, setValue] = useState('');
  return <DiscreteNumberInput places={4} value={value} onChange={setValue} onBlur={onBlur} testID="code" />;
}

test('The digits of a code can be typed, deleted and pasted', () => {
  const onBlur = jest.fn();
  render(<Code onBlur={onBlur} />);
  const field = (place: number) => screen.getByTestId<HTMLInputElement>(`code_${place}`);
  // Types into whatever has the focus, so each key also tests where the key before it moved the
  // focus.
  const type = (text: string) =>
    act(() => void fireEvent.change(document.activeElement!, { target: { value: text } }));
  /** The field with the focus is empty, and has its digit as a placeholder. */
  const code = () => [0, 1, 2, 3].map((place) => field(place).value || field(place).placeholder).join('');

  act(() => field(0).focus());
  for (const digit of '47') type(digit);
  expect(code()).toBe('4700');
  expect(document.activeElement).toBe(field(2));
  // The first Backspace clears the third digit, already 0, and moves to the 7. The second clears
  // the 7 and moves to the 4.
  act(() => void fireEvent.keyDown(document.activeElement!, { key: 'Backspace' }));
  act(() => void fireEvent.keyDown(document.activeElement!, { key: 'Backspace' }));
  expect(code()).toBe('4000');
  expect(document.activeElement).toBe(field(0));
  expect(onBlur).not.toHaveBeenCalled();

  type('x');
  expect(code()).toBe('4000');
  // Its digits are 12345, cut to 1234. That is a full code, so it fills the fields from the first
  // one and the focus leaves, which gives the single onBlur.
  type('12-34 5');
  expect(code()).toBe('1234');
  expect(onBlur).toHaveBeenCalledTimes(1);

  // Two quick keys: the second one still reaches the field of the first.
  act(() => field(2).focus());
  type('56');
  expect(code()).toBe('1256');
});
