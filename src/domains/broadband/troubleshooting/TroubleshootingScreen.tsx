/*
 * Looks up the page for the current route and shows either its blocks or its guide. For a guide it
 * owns the current step: the button in `Stepper` moves it forward and the back button of the
 * header moves it back.
 */
import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View, type ScrollViewInstance } from 'react-native';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { Blocks } from './Blocks';
import { pages } from './pages';
import { Stepper } from './Stepper';

/** Any page of the tree. Its route says which. */
export function TroubleshootingScreen() {
  const styles = useStyles();
  // A route that shows this screen needs an entry in `pages`, or this line throws. When `steps` is
  // set, `blocks` is ignored.
  const { blocks, steps } = pages[useRoute().name]!;
  const [activeStep, setActiveStep] = useState(0);
  const scrollView = useRef<ScrollViewInstance>(null);
  const showStep = (step: number) => {
    setActiveStep(step);
    // It is read from its beginning, and not from where the button of the last one was.
    scrollView.current?.scrollTo({ y: 0, animated: false });
  };
  // On the first step no handler is passed, which leaves going back to the container.
  return (
    <NavigationContainer
      title="Troubleshooting"
      scrollViewRef={scrollView}
      onGoBack={activeStep > 0 ? () => showStep(activeStep - 1) : undefined}
    >
      <View key={activeStep} style={styles.column}>
        {steps ? (
          <Stepper steps={steps} activeStep={activeStep} onPress={() => showStep(activeStep + 1)} />
        ) : (
          <Blocks blocks={blocks} />
        )}
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing(2), padding: spacing(2), paddingBottom: spacing(4) },
}));
