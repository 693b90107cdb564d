/*
 * Renders the pages a customer meets while replacing a digital card with a physical one. The step
 * pages keep no state and do no fetching: data and callbacks arrive as props, so the parent
 * decides which step follows. The success and error pages are routes of their own instead, and
 * take the walletId from their route params to find the way back to the wallet's cards. Nearly all
 * pages share MessageScreen's layout with a picture, a title, a text and optional buttons as
 * children.
 */
import { useRouteParams } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { FirstMoment, TextLink } from '@/components/display';
import { useNavigateOnPress } from '@/components/hooks';
import { MessageScreen } from '@/components/message-screen';
import { Alert, Button, makeStyles, Typography } from '@/design-system/first';
import {
  AddressIllustration,
  CardsInThePostIllustration,
  ComingSoonIllustration,
  ErrorIllustration,
} from '@/design-system/illustrations';
import { useWayOut } from '../approval/useWayOut';
import { CardsRoutes } from '../routeNames';
import { CardAnimation } from './CardAnimation';

/**
 * The tests find pages and buttons by these ids, so a page that loses its testID breaks them even
 * if it looks the same.
 */
export const TEST = {
  ONBOARDING: 'order-physical-card-onboarding-screen',
  ONBOARDING_SUBMIT: 'order-physical-card-onboarding-submit',
  CONFIRMATION: 'order-physical-card-confirmation-screen',
  CONFIRMATION_SUBMIT: 'order-physical-card-confirmation-submit',
  CONFIRMATION_CHANGE: 'order-physical-card-confirmation-change-address',
  CHANGE_ADDRESS: 'order-physical-card-change-address-screen',
  CHANGE_ADDRESS_CONTINUE: 'order-physical-card-change-address-continue',
  NOT_ELIGIBLE: 'order-physical-card-not-eligible-screen',
  SUCCESS: 'order-physical-card-success-screen',
  DONE: 'order-physical-card-success-done-button',
  ERROR: 'order-physical-card-error-screen',
};

/**
 * Shared by the step pages and the success page. The error page passes no sizes and leaves them to
 * MessageScreen.
 */
const SIZES = { 0: { width: 100, height: 100 }, 641: { width: 150, height: 150 } };

/**
 * Pressing the button orders nothing yet. It just calls onContinue, and the order is sent from the
 * confirmation.
 */
export const Onboarding = ({ onContinue }: { onContinue: () => void }) => (
  <MessageScreen
    testID={TEST.ONBOARDING}
    picture={CardAnimation}
    sizes={SIZES}
    title="Switch to a physical card"
    text={
      <>
        <Typography textAlign="center" gutterBottom>
          If you'd like to start earning cashback on in-store purchases you'll need to replace your digital
          card with a physical card.
        </Typography>
        <Alert icon>Don't worry. Your card number, CVV and expiry date will remain unchanged.</Alert>
      </>
    }
  >
    <Button testID={TEST.ONBOARDING_SUBMIT} onPress={onContinue}>
      Switch to physical card
    </Button>
  </MessageScreen>
);

type ConfirmationProps = {
  /**
   * The postcode is kept apart from the lines because it is printed last and without a comma.
   */
  address: { lines: readonly string[]; postcode: string };
  /**
   * False both disables the button and changes its label to "Ordering physical card...", so it
   * should mean that an order is running. Another reason for blocking the button would need its
   * own label.
   */
  canSubmit: boolean;
  /** Called when the address is wrong. */
  onCancel: () => void;
  /**
   * Sends the order, so the button is the last point at which the customer can still stop.
   */
  onSubmit: () => void;
};

/**
 * Prints each address line with a comma and then the postcode: lines ['7 Quay Street', 'Larkford']
 * with 'LK1 4QV' become "7 Quay Street,", "Larkford," and "LK1 4QV". Tests that look for a line
 * must include its comma. The link below the button stays active while canSubmit is false, so a
 * customer can still report a wrong address during the order.
 */
export function Confirmation({ address, canSubmit, onCancel, onSubmit }: ConfirmationProps) {
  const styles = useStyles();
  return (
    <MessageScreen
      testID={TEST.CONFIRMATION}
      picture={AddressIllustration}
      sizes={SIZES}
      title="Card delivery address"
      text={
        <BubbleKit.Container.Grouped style={styles.address}>
          <BubbleKit.Row.Text>
            {address.lines.map((line) => (
              <Typography key={line}>{line},</Typography>
            ))}
            <Typography>{address.postcode}</Typography>
          </BubbleKit.Row.Text>
        </BubbleKit.Container.Grouped>
      }
    >
      <Button testID={TEST.CONFIRMATION_SUBMIT} disabled={!canSubmit} onPress={onSubmit}>
        {canSubmit ? 'Confirm and order' : 'Ordering physical card...'}
      </Button>
      <TextLink testID={TEST.CONFIRMATION_CHANGE} textAlign="center" style={styles.link} onPress={onCancel}>
        This is not the right address
      </TextLink>
      <FirstMoment />
    </MessageScreen>
  );
}

/**
 * Changes no address itself. It explains that the app can't do so, and onContinue has to lead to
 * the contact.
 */
export const ChangeAddress = ({ onContinue }: { onContinue: () => void }) => (
  <MessageScreen
    testID={TEST.CHANGE_ADDRESS}
    picture={AddressIllustration}
    sizes={SIZES}
    title="Update your address"
    text="It's not currently possible to update your address here in the app. If you need to update your address, please contact us."
  >
    <Button testID={TEST.CHANGE_ADDRESS_CONTINUE} onPress={onContinue}>
      Contact us
    </Button>
  </MessageScreen>
);

/**
 * Has no button of its own, so the customer leaves through the navigation around it.
 */
export const NotEligible = () => (
  <MessageScreen
    testID={TEST.NOT_ELIGIBLE}
    picture={CardsInThePostIllustration}
    sizes={SIZES}
    title="Your card is on its way"
    text="You've already ordered your physical cashback card. Your new card should arrive within the next 3 working days."
  />
);

/**
 * Carries no testID, so the test for the switched-off flag recognises it by its text. Rewording
 * the text means changing that test too.
 */
export const NotOffered = () => (
  <MessageScreen
    picture={ComingSoonIllustration}
    sizes={SIZES}
    title="Coming soon..."
    text="You can't order a physical card in the app at the moment."
  />
);

/**
 * useNavigateOnPress is a hook although it is called inside the JSX. It must run at every render,
 * so the button can't be made conditional without moving the call up first.
 */
export function OrderPhysicalCardSuccess() {
  const { walletId } = useRouteParams(CardsRoutes.OrderPhysicalCardSuccess);
  return (
    <MessageScreen
      testID={TEST.SUCCESS}
      picture={CardsInThePostIllustration}
      sizes={SIZES}
      title="Your card is on its way"
      text="Sit back and relax. Your new card should arrive within the next 3 working days."
    >
      <Button testID={TEST.DONE} onPress={useNavigateOnPress(CardsRoutes.WalletCards, { walletId })}>
        Done
      </Button>
    </MessageScreen>
  );
}

/**
 * The way back to the wallet's cards is handed to useWayOut as its second argument instead of
 * being used directly. In the tests, Back returns to an e-mail form opened during the order.
 */
export function OrderPhysicalCardError() {
  const { walletId } = useRouteParams(CardsRoutes.OrderPhysicalCardError);
  // The customer may have opened a form or a payment while the order was running.
  const leave = useWayOut(walletId, useNavigateOnPress(CardsRoutes.WalletCards, { walletId }));
  return (
    <MessageScreen
      testID={TEST.ERROR}
      picture={ErrorIllustration}
      title="There was a problem"
      text="We could not order your card at this time. Please try again later."
    >
      <Button onPress={leave}>Back</Button>
    </MessageScreen>
  );
}

/**
 * Defined below the components that use it, which works because they call it while rendering,
 * after the module has loaded.
 */
const useStyles = makeStyles((theme) => ({
  address: { alignSelf: 'stretch', marginTop: theme.spacing(1) },
  link: { alignSelf: 'center', padding: theme.spacing(1) },
}));
