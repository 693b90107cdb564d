/*
 * Shows a sheet at the bottom of the screen in a modal window. `Modal` decides whether the window
 * is visible, and `Sheet` lays out the content and reports a press above it. The caller owns
 * `visible`: `onDismiss` only asks it to close the sheet.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { column } from '../column';
import { ModalWindow } from '../ModalWindow';
import { useCanShowSheet } from '../useCanShowSheet';
import { makeStyles } from './makeStyles';

type Props = { onDismiss?: () => void; children: ReactNode };

/** A sheet over the screen. A press beside it and the phone's back key call `onDismiss`. */
export function Modal({ visible, label, ...sheet }: Props & { visible: boolean; label: string }) {
  // Both conditions must hold, so a sheet that the caller asks for stays hidden while `canShow` is
  // false.
  const canShow = useCanShowSheet();
  return (
    <ModalWindow animationType="fade" visible={visible && canShow} label={label} onClose={sheet.onDismiss}>
      <Sheet {...sheet} />
    </ModalWindow>
  );
}

function Sheet({ onDismiss, children }: Props) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      {/* Not a `Pressable`, which would take the keyboard's focus from the sheet. */}
      <View style={styles.backdrop} onStartShouldSetResponder={() => true} onResponderRelease={onDismiss} />
      <ScrollView style={styles.sheet} contentContainerStyle={styles.content}>
        {children}
        <View style={{ height: bottom }} />
      </ScrollView>
    </View>
  );
}

/**
 * The backdrop takes the free height but keeps at least `spacing(6)`, so a long sheet still leaves
 * a strip to press. `flexGrow: 0` keeps a short sheet as high as its content.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: theme.modal.background },
  backdrop: { flexGrow: 1, minHeight: theme.spacing(6) },
  sheet: {
    ...column,
    flexGrow: 0,
    borderTopLeftRadius: theme.spacing(3),
    borderTopRightRadius: theme.spacing(3),
    backgroundColor: theme.dark ? theme.colors.background : theme.colors.surface,
  },
  content: { padding: theme.spacing(3) },
}));
