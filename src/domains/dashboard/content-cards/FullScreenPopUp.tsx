/*
 * Shows one content card as a page sheet with a picture, a text and two buttons. The parent
 * decides through `displayPopUp` whether the sheet is open; this component never hides itself.
 * Closing only dismisses the card in the shared store, after which the parent passes
 * `displayPopUp` as false and the sheet can slide away with its content still in place.
 */
import { useEffect } from 'react';
// oxlint-disable-next-line no-restricted-imports -- a page that measures its own edges, and has no fields
import { Image, Modal, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ContentCard } from '@/core/platform/messaging';
import { useReducedMotion } from '@/components/display';
import { column } from '@/design-system/column';
import {
  Button,
  IconButton,
  makeDynamicStyles,
  surfaces,
  Typography,
  useDarkMode,
} from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { SheetStatusBar } from '@/design-system/mode';
import { dismissCard, logCardImpressionPerSession, pictureOf, pressCard } from './contentCards';

export const TEST = {
  SHEET: 'pop-up',
  CLOSE: 'pop-up-close',
  ACTION: 'pop-up-action',
  LATER: 'pop-up-later',
};

/** A content card that covers the screen. However it is closed, the card is dismissed. */
export function FullScreenPopUp({ card, displayPopUp }: { card: ContentCard; displayPopUp: boolean }) {
  // `extras.callToActionText` can be missing or empty: the `||` below then puts 'Find out more' on
  // the button.
  const { id, title, cardDescription, extras } = card;
  const styles = useStyles();
  // Is undefined or empty for a card without a picture, and then no image is drawn. The dark
  // picture is used only in dark mode, and the normal one takes its place if the card has none.
  const picture = pictureOf(card, useDarkMode());
  // The one way out for the close button, "Maybe later", the action button and the system's own
  // request to close, such as a swipe or the back key. A new way to close must call it too, or the
  // card stays first in the list and the sheet stays open.
  const close = () => dismissCard(id);
  // Counts the impression only while the sheet is open, and not for a card that is being drawn on
  // its way out. Repeated runs do no harm, since the function logs a card once for each account
  // until the app restarts.
  useEffect(() => {
    if (displayPopUp) logCardImpressionPerSession(id);
  }, [displayPopUp, id]);

  return (
    <Modal
      aria-label={title ?? cardDescription}
      visible={displayPopUp}
      animationType={useReducedMotion() ? 'none' : 'slide'}
      presentationStyle="pageSheet"
      allowSwipeDismissal
      onRequestClose={close}
    >
      <SafeAreaView testID={TEST.SHEET} style={styles.sheet}>
        <SheetStatusBar />
        <View style={styles.close}>
          <IconButton testID={TEST.CLOSE} icon={CloseMediumIcon} label="Close" hitSlop={10} onPress={close} />
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <Typography variant="h2" role="heading" textAlign="center">
            {title}
          </Typography>
          {picture ? (
            <Image source={{ uri: picture }} alt="" resizeMode="contain" style={styles.picture} />
          ) : null}
          <Typography textAlign="center" gutterBottom={2}>
            {cardDescription}
          </Typography>
          <Button
            testID={TEST.ACTION}
            onPress={() => {
              // The click is logged before the dismissal. A card without an address only logs the
              // click here, and the sheet closes all the same.
              pressCard(card);
              close();
            }}
            style={styles.button}
          >
            {extras.callToActionText || 'Find out more'}
          </Button>
          <Button testID={TEST.LATER} mode="text" onPress={close} style={styles.button}>
            Maybe later
          </Button>
        </ScrollView>
      </SafeAreaView>
    </Modal>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  sheet: { flex: 1, backgroundColor: surfaces.raised },
  // In a wide window, the button stands at the edge of the app's column.
  close: {
    ...column,
    alignItems: 'flex-end',
    padding: spacing(1),
    paddingRight: spacing(1.75),
  },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: spacing(3),
    paddingBottom: spacing(3),
  },
  picture: { width: 259, height: 259, alignSelf: 'center', marginBottom: spacing(2) },
  button: { marginTop: spacing(1) },
}));
