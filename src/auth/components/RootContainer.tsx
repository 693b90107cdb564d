/*
 * Lays out a session screen as one scrolling column: an optional corner element, the logo, an
 * optional middle part and the buttons. The logo's area takes up spare height, which pushes the
 * rest towards the lower end. A long press on the logo opens a dialog with the client identifier.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, View, type ViewProps } from 'react-native';
import { SafePage } from '@/components/navigation-container';
import { showDialog } from '@/core/platform/dialog';
import { getClientIdentifier } from '@/core/session/tokens/identity';
import { makeStyles } from '@/design-system/first';
import { Logo } from '@/design-system/illustrations';

type Props = ViewProps & {
  /** Buttons at the lower end. */
  children?: ReactNode;
  /**
   * Without a value its wrapper is left out too, so callers can pass null or undefined.
   */
  middle?: ReactNode;
  topRight?: ReactNode;
};

/** The frame of the full-screen session screens, with the logo. */
export function RootContainer({ children, middle, topRight, style, ...others }: Props) {
  // The caller's style comes after the frame's own and wins where both set a property. Other view
  // props, such as testID, land on the outermost view.
  const styles = useStyles();
  return (
    <View style={[styles.screen, style]} {...others}>
      <SafePage style={styles.fill}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.column}>
          {topRight && <View style={styles.topRight}>{topRight}</View>}
          <Pressable
            style={styles.branding}
            accessible={false}
            tabIndex={-1}
            onLongPress={() => showDialog({ title: getClientIdentifier() })}
          >
            <Logo width={172} height={82} title="QV" />
          </Pressable>
          {middle && <View style={styles.middle}>{middle}</View>}
          <View style={styles.actions}>{children}</View>
        </ScrollView>
      </SafePage>
    </View>
  );
}

/**
 * In the column, flexGrow makes short content fill the scroll view, so there is spare height to
 * share out. Longer content scrolls instead.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.colors.surface },
  fill: { flex: 1 },
  column: {
    flexGrow: 1,
    justifyContent: 'space-between',
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    padding: theme.spacing(3),
  },
  // Aligns the icon with the buttons' edge, not its wider press area.
  topRight: { height: 44, flexDirection: 'row-reverse', marginRight: -10 },
  branding: {
    flexGrow: 1,
    maxHeight: '60%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: theme.spacing(2),
  },
  middle: { width: '100%' },
  actions: { gap: theme.spacing(2), marginTop: theme.spacing(3) },
}));
