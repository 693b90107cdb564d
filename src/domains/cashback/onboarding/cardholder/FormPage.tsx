/*
 * Lays out a single-field form page: a control at the top, then heading, text and field, then the
 * actions, all inside a scroll view that makes room for the keyboard. It holds no state; the
 * caller supplies the content and says when it is busy.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LoadingOverlaySpinner } from '@/components/loading';
import { KeyboardSpace } from '@/components/navigation-container';
import { column } from '@/design-system/column';
import { makeStyles, Typography } from '@/design-system/first';

type Props = {
  testID?: string;
  /** The button that leaves the page. */
  control: ReactNode;
  title: string;
  text?: string;
  /**
   * Draws a spinner over the page while the content stays mounted, so typed text survives. It
   * doesn't disable the actions; the caller does that on its own buttons.
   */
  isBusy: boolean;
  /**
   * Comes after the fields, which grow to fill spare height, so on a short page the actions sit at
   * the bottom.
   */
  actions: ReactNode;
  children: ReactNode;
};

/** A page with one field, laid out like the password form. */
export function FormPage({ testID, control, title, text, isBusy, actions, children }: Props) {
  const styles = useStyles();
  return (
    <SafeAreaView testID={testID} style={styles.screen}>
      <KeyboardSpace>
        <ScrollView
          contentContainerStyle={styles.column}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
        >
          <View style={styles.control}>{control}</View>
          <View style={styles.fields}>
            <Typography variant="h3" role="heading">
              {title}
            </Typography>
            {text && <Typography>{text}</Typography>}
            {children}
          </View>
          {actions}
        </ScrollView>
      </KeyboardSpace>
      {isBusy && <LoadingOverlaySpinner />}
    </SafeAreaView>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.colors.surface },
  column: {
    flexGrow: 1,
    gap: theme.spacing(2),
    ...column,
    padding: theme.spacing(2),
  },
  control: { flexDirection: 'row', margin: -theme.spacing(1) },
  fields: { flexGrow: 1, gap: theme.spacing(2) },
}));
