/*
 * Holds the screens of the identity check, which keep no state and fetch nothing. `IDVerification`
 * picks one by the account's status, and `IDDocumentUpload` shows those that belong to an upload.
 * Screens with buttons report a press through callbacks, so what happens next is decided by the
 * caller. The exception is the link to customer service, which opens its address directly.
 */
import { openURL } from '@/components/calling';
import { MessageScreen } from '@/components/message-screen';
import { Alert, Button, TextLink, Typography } from '@/design-system/first';
import {
  CameraIllustration,
  CheckingIllustration,
  ErrorIllustration,
  IdentityIllustration,
  NoCardIllustration,
  SuccessIllustration,
} from '@/design-system/illustrations';
import { CONTACT_URL } from '../../shared/constants';

/**
 * `ErrorScreen` and `NoIDChecksInitiated` have no ID here, so tests have to find them by their
 * text.
 */
export const TEST = {
  ONBOARDING: 'ID_VERIFICATION_ONBOARDING',
  ONBOARDING_SUBMIT: 'ID_VERIFICATION_ONBOARDING_SUBMIT',
  RETRY: 'ID_VERIFICATION_ONBOARDING_RETRY',
  RETRY_SUBMIT: 'ID_VERIFICATION_ONBOARDING_RETRY_SUBMIT',
  RECHECK: 'ID_VERIFICATION_RECHECK',
  CAMERA: 'ID_VERIFICATION_CAMERA_PERMISSIONS',
  CAMERA_CONTINUE: 'ID_VERIFICATION_CAMERA_PERMISSIONS_CONTINUE',
  PROCESSING: 'ID_VERIFICATION_PROCESSING',
  FAILURE: 'ID_VERIFICATION_FAILURE',
  NOT_REQUIRED: 'ID_VERIFICATION_NOT_REQUIRED',
};

/**
 * Both sizes have nearly the same ratio, 123 / 100 = 1.23 and 184 / 150 = 1.227, so a picture
 * keeps its shape when it grows.
 */
const SIZES = { 0: { width: 123, height: 100 }, 641: { width: 184, height: 150 } };

/**
 * Shared by the three start screens, which makes them interchangeable as the `uploadComponent` of
 * `IDDocumentUpload`.
 */
export type StartProps = { onStart: () => void };

/** For customers who have ordered their first card. */
export const OnboardingScreen = ({ onStart }: StartProps) => (
  <MessageScreen
    testID={TEST.ONBOARDING}
    picture={IdentityIllustration}
    sizes={SIZES}
    title="We need to confirm who you are"
    text="We're working on your cashback card but need to see some ID. It's just a photo and takes 2 mins."
  >
    <Button testID={TEST.ONBOARDING_SUBMIT} onPress={onStart}>
      Get started
    </Button>
  </MessageScreen>
);

/**
 * For customers whose last photo couldn't be used. `IDVerification` tests for this before an
 * expired check, so a cardholder to whom both apply reads about the photo.
 */
export const OnboardingRetryScreen = ({ onStart }: StartProps) => (
  <MessageScreen
    testID={TEST.RETRY}
    picture={CameraIllustration}
    sizes={SIZES}
    title="Sorry, there's a problem with your photo"
    text="It could be blurry, too dark or maybe there's a reflection. It's not clear enough for us to check your ID."
  >
    <Button testID={TEST.RETRY_SUBMIT} onPress={onStart}>
      Take a new photo
    </Button>
  </MessageScreen>
);

/** For cardholders whose first check has expired. */
export const RecheckScreen = ({ onStart }: StartProps) => (
  <MessageScreen
    testID={TEST.RECHECK}
    picture={IdentityIllustration}
    sizes={SIZES}
    title="We need to confirm who you are again"
    text="To continue using your Cashback Card as normal, please show us some ID. It's just a photo and takes 2 mins."
  >
    <Button onPress={onStart}>Get started</Button>
  </MessageScreen>
);

type CameraProps = {
  /** The phone no longer asks for the permission, so it can only be given in the phone's settings. */
  isBlocked: boolean;
  onOpenSettings: () => void;
  onAccept: () => void;
  onDecline: () => void;
};

/**
 * The warning is added to the text and replaces nothing. 'I understand' stays available while the
 * camera is blocked, so a customer who has allowed it in the settings can come back and go on from
 * here.
 */
export const CameraPermissions = ({ isBlocked, onOpenSettings, onAccept, onDecline }: CameraProps) => (
  <MessageScreen
    testID={TEST.CAMERA}
    picture={CameraIllustration}
    sizes={SIZES}
    title="We'll need to use your camera"
    text={
      <>
        <Typography textAlign="center">
          To take a photo of your ID, you'll need to give permission to use your camera.
        </Typography>
        <Typography textAlign="center">
          It's just for this photo, and it's easy to turn off later in your device settings.
        </Typography>
        {isBlocked && (
          <Alert icon variant="warning" onPress={onOpenSettings}>
            Your phone doesn't let QV use the camera. Tap here to allow it in your device settings.
          </Alert>
        )}
      </>
    }
  >
    <Button testID={TEST.CAMERA_CONTINUE} onPress={onAccept}>
      I understand
    </Button>
    <Button mode="text" size="small" onPress={onDecline}>
      Maybe later
    </Button>
  </MessageScreen>
);

/**
 * Names no cause, because a failed upload and a failed request for the check both end here. The
 * restart is the same `start` as on the first page, and the hook is told through `hasPhotos` when
 * photos don't have to be taken again.
 */
export const ErrorScreen = ({ onRestart }: { onRestart: () => void }) => (
  <MessageScreen
    picture={ErrorIllustration}
    title="Something went wrong"
    text="It's our fault, so don't worry. Please try again."
  >
    <Button onPress={onRestart}>Try again</Button>
  </MessageScreen>
);

/**
 * There is no button, since the customer can only wait. The page moves on when a refresh, on focus
 * or after a push message, brings another status.
 */
export const Processing = () => (
  <MessageScreen
    testID={TEST.PROCESSING}
    picture={CheckingIllustration}
    sizes={SIZES}
    title="We're working on it"
    text="We have to do some checks but it's usually quite quick. We'll tell you when it's ready."
  />
);

/**
 * Offers no further step, because this status is final: `hasFailed` also keeps
 * `requiresIDDocument` from asking for another photo.
 */
export const Failure = () => (
  <MessageScreen
    testID={TEST.FAILURE}
    picture={NoCardIllustration}
    sizes={SIZES}
    title="We can't give you a cashback card"
    text="Sorry, we won't be able to send you a card at the moment."
  />
);

/**
 * Covers both a customer without an account and an account that needs no check. If a check ends
 * while its page is open, `useLeaveAtEnd` opens the wallet instead of this screen. The picture is
 * square, so it can't use `SIZES`.
 */
export const NotRequired = () => (
  <MessageScreen
    testID={TEST.NOT_REQUIRED}
    picture={SuccessIllustration}
    sizes={{ 0: { width: 100, height: 100 }, 641: { width: 150, height: 150 } }}
    title="Nothing to see here"
    text="This page is where we check IDs, but we don't need to see yours. Just tap the back button and carry on with your day :)"
  />
);

/** The order of the card should have started a check, but there is none. */
export const NoIDChecksInitiated = () => (
  <MessageScreen
    picture={NoCardIllustration}
    sizes={SIZES}
    title="Something's gone wrong"
    text={
      <Typography textAlign="center">
        We're really sorry but there's an issue with your order. Please{' '}
        <TextLink onPress={() => openURL(CONTACT_URL)}>call us</TextLink> to get it fixed.
      </Typography>
    }
  />
);
