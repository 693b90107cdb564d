/*
 * Draws one page of a guide: a progress ring and title, the step number, the page's blocks and a
 * button to the next page. It keeps no step of its own. The screen owns `activeStep`, and
 * `onPress` asks it to move on.
 */
import { View } from 'react-native';
import { ColorfulHeading } from '@/components/display';
import { Button, makeStyles, Typography, useTheme } from '@/design-system/first';
import { Circle, Svg } from '@/design-system/svg';
import { Blocks } from './Blocks';
import type { Page } from './page';

type Props = { steps: NonNullable<Page['steps']>; activeStep: number; onPress: () => void };

/** A page of a guide, with its number and the number of pages. */
export function Stepper({ steps: { title, pages, hasIntroduction }, activeStep, onPress }: Props) {
  const styles = useStyles();
  // `activeStep` counts from 0. With an introduction, page 0 stays step 0, which hides the ring
  // and number and changes the button's words. Eight pages then count as 7 steps; three pages
  // without an introduction run from step 1 to 3.
  const step = hasIntroduction ? activeStep : activeStep + 1;
  const count = hasIntroduction ? pages.length - 1 : pages.length;
  return (
    <>
      <View style={styles.head}>
        {step > 0 && <StepProgress step={step} count={count} />}
        <ColorfulHeading size="h4" flexShrink={1}>
          {title}
        </ColorfulHeading>
      </View>
      {step > 0 && (
        <Typography variant="bodyHighlight" aria-live="polite">
          Step {step}
        </Typography>
      )}
      <Blocks key={activeStep} blocks={pages[activeStep]!} />
      {activeStep < pages.length - 1 && (
        <Button onPress={onPress}>{step === 0 ? 'Let’s get started' : 'Next step'}</Button>
      )}
    </>
  );
}

/**
 * The length of the ring's outline, about 201. The 32 must match the radius of the circles below.
 */
const LENGTH = 2 * Math.PI * 32;

function StepProgress({ step, count }: { step: number; count: number }) {
  const styles = useStyles();
  const { colors, card } = useTheme();
  // The dash is the finished share: step 2 of 7 draws about 57 of 201. The gap is a full outline
  // long, so no second dash begins, and the last step closes the ring.
  return (
    <View style={styles.progress}>
      <Svg viewBox="0 0 72 72" width={72} height={72} style={styles.ring}>
        <Circle cx={36} cy={36} r={32} stroke={card.background} strokeWidth={6} />
        <Circle
          cx={36}
          cy={36}
          r={32}
          stroke={colors.accent}
          strokeWidth={6}
          strokeLinecap="round"
          strokeDasharray={`${(LENGTH * step) / count} ${LENGTH}`}
        />
      </Svg>
      <Typography variant="smallHighlight" maxFontSizeMultiplier={1.3}>
        {step} of {count}
      </Typography>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  progress: { alignItems: 'center', justifyContent: 'center', width: 72, height: 72 },
  // The ring fills from the top.
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
}));
