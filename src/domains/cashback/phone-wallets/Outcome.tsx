import type { ComponentProps } from 'react';
import { Button } from '@/design-system/first';
import { MessageScreen } from '../components/MessageScreen';
import { useOnOpen } from './useOnOpen';

type Props = Omit<ComponentProps<typeof MessageScreen>, 'testID' | 'children'> & {
  /** Of the one button. */
  label: string;
  onFinish: () => void;
  onOpen?: () => void;
  testIDs: { screen: string; finish: string };
};

/** What has become of a card on its way to the phone's wallet. */
export function Outcome({ label, onFinish, onOpen, testIDs, ...message }: Props) {
  useOnOpen(onOpen);
  return (
    <MessageScreen {...message} testID={testIDs.screen}>
      <Button testID={testIDs.finish} onPress={onFinish}>
        {label}
      </Button>
    </MessageScreen>
  );
}
