import type { ComponentProps } from 'react';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';

type Props = Omit<ComponentProps<typeof MessageScreen>, 'testID' | 'children'> & {
  /** The label of the button. */
  label: string;
  onFinish: () => void;
  testIDs: { screen: string; finish: string };
};

/** The result of adding a card to the phone's wallet. */
export const PhoneWalletOutcome = ({ label, onFinish, testIDs, ...message }: Props) => (
  <MessageScreen {...message} testID={testIDs.screen}>
    <Button testID={testIDs.finish} onPress={onFinish}>
      {label}
    </Button>
  </MessageScreen>
);
