import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles } from '@/design-system/first';
import { Blocks } from './Blocks';
import { pages } from './pages';
import { Stepper } from './Stepper';

/** Any page of the tree. Its route says which. */
export function TroubleshootingScreen() {
  const styles = useStyles();
  const { blocks, steps } = pages[useRoute().name]!;
  const [activeStep, setActiveStep] = useState(0);
  return (
    <NavigationContainer
      title="Troubleshooting"
      onGoBack={activeStep > 0 ? () => setActiveStep(activeStep - 1) : undefined}
    >
      <View key={activeStep} style={styles.column}>
        {steps ? (
          <Stepper steps={steps} activeStep={activeStep} onPress={() => setActiveStep(activeStep + 1)} />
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
