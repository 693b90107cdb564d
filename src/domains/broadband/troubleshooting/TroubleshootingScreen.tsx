import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View, type ScrollViewInstance } from 'react-native';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { Blocks } from './Blocks';
import { pages } from './pages';
import { Stepper } from './Stepper';

/** Any troubleshooting page. The name of the route is its key in `pages`. */
export function TroubleshootingScreen() {
  const styles = useStyles();
  const { blocks, steps } = pages[useRoute().name]!;
  const [activeStep, setActiveStep] = useState(0);
  const scrollView = useRef<ScrollViewInstance>(null);
  const showStep = (step: number) => {
    setActiveStep(step);
    // The next step starts at its top, and not where the last one was scrolled to.
    scrollView.current?.scrollTo({ y: 0, animated: false });
  };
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
