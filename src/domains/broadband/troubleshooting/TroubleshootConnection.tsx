/*
 * Lists tips for better Wi-Fi as accordions, followed by the contact options for when none of them
 * helped. Each tip asks whether it solved the problem and keeps its own answer, so the answers
 * don't affect one another or the rest of the screen. A "Yes" shows a way back to the home tab,
 * and a "No" folds the tip up so that the customer can go on to the next.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { TabRoutes, useNavigation } from '@/core/navigation';
import { Accordion } from '@/components/accordion';
import { BubbleKit } from '@/components/bubble-kit';
import { callCustomerServices } from '@/components/calling';
import { ColorfulHeading } from '@/components/display';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { ContactUs, useContactScreens } from '@/domains/support';
import { type Answer, YesNoButtons } from '../YesNoButtons';

/**
 * The id is the React key and ends up in the test ID, as in `accordion-step-move-router`, so it
 * must be unique, and tests may rely on it. The blank line in the last text splits it into two
 * paragraphs.
 */
const tips = [
  {
    id: 'check-interference',
    title: 'Check for interference',
    text: 'Electrical devices around your router can cause Wi-Fi interference. Try moving the router or devices away from each other.',
  },
  {
    id: 'adjust-router-position',
    title: 'Adjust your router position',
    text: 'Try facing your router in different directions to see if the signal improves in different areas of your home.',
  },
  {
    id: 'move-router',
    title: 'Move your router',
    text: 'Try placing your router on a different table or a shelf higher up.',
  },
  {
    id: 'move-closer-to-router',
    title: 'Move closer to your router',
    text: "In some cases the device you're using may be too far away from the router or there may be an obstruction such as a wall or boiler system that is causing interference.\n\nIn these circumstances you may wish to upgrade your Wi-Fi with eeros or contact us.",
  },
];

/** Tips that may improve the Wi-Fi. */
export function TroubleshootConnection() {
  const styles = useStyles();
  const { openTab } = useNavigation();
  // Only the email handler is taken from here. Calls go straight to `callCustomerServices`.
  const { onEmailUsPress } = useContactScreens();
  return (
    <NavigationContainer title="Troubleshooting">
      <View style={styles.column}>
        <ColorfulHeading size="h4">Try these steps to fix your connection problem:</ColorfulHeading>
        <BubbleKit.Container.Spaced>
          {tips.map((tip) => (
            <TroubleshootStep key={tip.id} {...tip} />
          ))}
        </BubbleKit.Container.Spaced>
        <ColorfulHeading size="h4">
          If none of these steps helped, get in touch so we can help resolve the issue
        </ColorfulHeading>
        <ContactUs onCallUsPress={callCustomerServices} onEmailUsPress={onEmailUsPress}>
          <Button mode="outlined" onPress={() => openTab(TabRoutes.Home)}>
            Back to Home
          </Button>
        </ContactUs>
      </View>
    </NavigationContainer>
  );
}

/** A tip. After a "No" it closes, and its title turns grey. */
function TroubleshootStep({ id, title, text }: (typeof tips)[number]) {
  const styles = useStyles();
  const { openTab } = useNavigation();
  // Held outside the accordion's content, so a tip that is opened again still shows its answer.
  const [answer, setAnswer] = useState<Answer>();
  // Handed to the accordion, which is expected to put its toggle function here. It is null until
  // then, hence the optional call in the timer.
  const toggle = useRef<(() => void) | null>(null);
  // A ref keeps the timer between renders, so that a later press can cancel it. Setting it causes
  // no render.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const sayNo = () => {
    setAnswer('NO');
    // The delay shows the chosen answer for a moment. A second press restarts it, and doesn't open the tip again.
    clearTimeout(closing.current);
    // This toggles and doesn't strictly close, so it has to run once for a burst of presses. With
    // presses at 0 and 60 ms it runs at 160 ms. Without the restart it would run at 100 and 160
    // ms, closing the tip and opening it again.
    closing.current = setTimeout(() => toggle.current?.(), 100);
  };
  // The title is grey only while the answer is "No". A later "Yes" gives it back its usual colour.
  return (
    <Accordion
      title={title}
      testId={`accordion-step-${id}`}
      togglePressRef={toggle}
      style={answer === 'NO' && { title: styles.tried }}
    >
      <View style={styles.tip}>
        <Typography>{text}</Typography>
        <ColorfulHeading size="h5">Did this solve your problem?</ColorfulHeading>
        <YesNoButtons answer={answer} onYes={() => setAnswer('YES')} onNo={sayNo} />
        {answer === 'YES' && (
          <>
            <Typography aria-live="polite">
              That’s great news! 🎉 We’re glad you found this useful.
            </Typography>
            <Button onPress={() => openTab(TabRoutes.Home)}>Back to home</Button>
          </>
        )}
      </View>
    </Accordion>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  column: { gap: spacing(2), padding: spacing(2) },
  tip: { gap: spacing(2), paddingHorizontal: spacing(3), paddingBottom: spacing(3) },
  tried: { color: DynamicValue(colors.grey700, colorsDark.grey700) },
}));
