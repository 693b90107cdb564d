import { Pressable } from 'react-native';
import { captureMessage } from '@/core/crash';
import { deviceInfo } from '@/core/platform/device';
import { Text } from '@/design-system/second';

/** A long press sends a test report, so that support can check whether reports from this phone arrive. */
export const VersionLabel = () => (
  <Pressable tabIndex={-1} onLongPress={() => captureMessage('test event')}>
    <Text size="xs" textAlign="center">
      App version: {deviceInfo.version} ({deviceInfo.buildNumber})
    </Text>
  </Pressable>
);
