import { useEffect, useEffectEvent, useState } from 'react';
import { biometricsPrompt } from '@/auth/lock/devicePrompt';
import { tellIfOffline } from '@/components/actions';
import { useIsOpen, usePromiseState } from '@/components/hooks';
import { ScreenOverlay } from '@/components/loading';
import { AttemptsExceeded } from './AttemptsExceeded';
import { PasswordVerificationForm } from './PasswordVerificationForm';
import { verifyPassword } from './verifyPassword';

const ATTEMPTS = 3;

type Props = {
  /** Tells the customer why the password is needed. */
  message: string;
  /** Whether the phone's unlock prompt opens first. */
  hasPrompt?: boolean;
  /** Without it, the form has no close button. */
  onCancel?: () => void;
  /** Called when the customer has closed the message that all attempts are used up. */
  onFailed: () => void;
  onSuccess: () => void;
  /** The session of a form that runs outside the app, in the phone's wallet extension. */
  session?: {
    /** Fails if nobody is logged in. */
    check: () => Promise<void>;
    verifyPassword: (password: string) => Promise<void>;
  };
};

/** Identifies the customer by the phone's unlock prompt or, if that fails, by the account password. */
export function PasswordVerification(props: Props) {
  const { message, hasPrompt = true, onCancel, onFailed, onSuccess, session } = props;
  const [failures, setFailures] = useState(0);
  const [isWrong, setWrong] = useState(false);
  const [isPrompting, setPrompting] = useState(hasPrompt);
  const isOpen = useIsOpen();

  const prompt = useEffectEvent(async () => {
    await session?.check();
    return biometricsPrompt('Please authenticate to continue');
  });
  const endPrompt = useEffectEvent((outcome?: string) => {
    if (!isOpen.current) return;
    setPrompting(false);
    if (outcome === 'accepted') onSuccess();
  });
  useEffect(() => {
    if (hasPrompt) void prompt().then(endPrompt, () => endPrompt());
  }, [hasPrompt]);

  const [submit, isSubmitting] = usePromiseState(async (password: string) => {
    if (await tellIfOffline()) return;
    const isRight = await (session?.verifyPassword ?? verifyPassword)(password).then(
      () => true,
      () => false,
    );
    if (!isOpen.current) return;
    setWrong(!isRight);
    if (isRight) onSuccess();
    else setFailures(failures + 1);
  });

  if (failures === ATTEMPTS) return <AttemptsExceeded onClose={onFailed} />;
  return (
    <>
      <PasswordVerificationForm
        message={message}
        isWrong={isWrong}
        isSubmitting={isSubmitting}
        onCancel={onCancel}
        onSubmit={submit}
      />
      {isPrompting && <ScreenOverlay />}
    </>
  );
}
