/*
 * Lays out the notice that a verification link was requested, with a button for the inbox and a
 * link for sending it again. It keeps no state: the caller supplies both handlers and the
 * resending flag.
 */
import { BubbleCard } from '@/components/bubble-kit';
import { TextLink } from '@/components/display';
import { Button, Center, Text, VStack } from '@/design-system/second';

export const TEST = { SCREEN: 'EmailVerificationSentScreen', RESEND: 'EmailVerificationSentResendButton' };

type Props = { onOpenInboxPress: () => void; onResendPress: () => void; resending: boolean };

/**
 * resending changes just the link's text. The press handler stays in place meanwhile, so the
 * caller decides what a second press does.
 */
export const EmailVerificationSentForm = ({ onOpenInboxPress, onResendPress, resending }: Props) => (
  <VStack p="$4" gap="$4" testID="email-verification-sent-screen" data-test={TEST.SCREEN}>
    <Text bold textAlign="center">
      Verification request sent
    </Text>
    <BubbleCard mb="$0">
      <Text role="alert">Check your email to complete your request.</Text>
    </BubbleCard>
    <Button onPress={onOpenInboxPress}>Open inbox</Button>
    <Center>
      <TextLink data-test={TEST.RESEND} role="button" py={12} onPress={onResendPress}>
        {resending ? 'Resending...' : "Didn't receive it? Click here to resend"}
      </TextLink>
    </Center>
  </VStack>
);
