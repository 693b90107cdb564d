import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { Cover, type CoverProps } from './Cover';

/** Hides all that the app shows. On iOS that takes a layer of its own, or screens in front of the others stay. */
export const WindowCover = (props: CoverProps) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay>
      <Cover {...props} />
    </FullWindowOverlay>
  ) : (
    <Cover {...props} />
  );
