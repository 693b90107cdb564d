/*
 * Shows a failed login with a button to try again, and reports it to crash tracking. An error
 * passed in is shown as its own text; without one, the web view's code picks the message.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { captureException } from '@/core/crash';
import { ErrorDisplay } from '@/auth/components/ErrorDisplay';
import { RootContainer } from '@/auth/components/RootContainer';
import { Button } from '@/design-system/first';
import { ReloadIcon } from '@/design-system/icons';
import { webErrorMessage } from './loginErrorText';

export const TEST = { SCREEN: 'web-login-error-screen' };

type Props = { error?: unknown; code?: number; reload?: () => void };

export function WebLoginError({ error, code, reload }: Props) {
  // The memo keeps the same object between renders. The effect below depends on it, so a new
  // object at each render would report the same failure again.
  const details = useMemo(
    () => ({
      message: 'Authentication error',
      description: error ? String(error) : webErrorMessage(code),
    }),
    [error, code],
  );
  useEffect(() => {
    captureException(error, {
      tags: { namespace: 'auth' },
      contexts: { extra: { stage: 'WebLoginError', details } },
    });
  }, [error, details]);

  return (
    <RootContainer
      testID={TEST.SCREEN}
      style={StyleSheet.absoluteFill}
      middle={<ErrorDisplay error={details} />}
    >
      <Button icon={ReloadIcon} onPress={() => reload?.()}>
        Try again
      </Button>
    </RootContainer>
  );
}
