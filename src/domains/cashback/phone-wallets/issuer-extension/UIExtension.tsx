import { useRef, useState } from 'react';
import { useColorScheme } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { appleWallet } from '@/core/platform/phone-wallets';
import { PasswordVerification } from '@/auth/password/PasswordVerification';
import { LoadingOverlaySpinner } from '@/components/loading';
import { DarkModeProvider, ThemeProvider } from '@/design-system/first';
import { session } from './session';

/**
 * The extension's screen, which identifies the customer before Apple Wallet lists the cards. It has the phone's colour
 * mode, not the app's. Nothing starts it yet, as `NonUIExtension` explains.
 */
export function UIExtension() {
  const mode = useColorScheme() === 'dark' ? 'dark' : 'light';
  return (
    <SafeAreaProvider>
      <DarkModeProvider mode={mode}>
        <ThemeProvider variant={mode}>
          <Auth />
        </ThemeProvider>
      </DarkModeProvider>
    </SafeAreaProvider>
  );
}

function Auth() {
  const [isDone, setDone] = useState(false);
  const hasAnswered = useRef(false);
  // Apple Wallet takes one answer, and closes the extension.
  const answer = (isAuthorised: boolean) => {
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    appleWallet.authoriseIssuerExtension(isAuthorised);
    setDone(isAuthorised);
  };
  return (
    <>
      <PasswordVerification
        message="Before you proceed we need you to confirm your account password."
        session={session}
        onSuccess={() => answer(true)}
        onFailed={() => answer(false)}
      />
      {isDone && <LoadingOverlaySpinner />}
    </>
  );
}
