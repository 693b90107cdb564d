/*
 * Renders whichever step useCardActivation reports. The hook's whole result is spread into the
 * current step, which reads its values and calls its functions, so the steps hold no state of
 * their own and nothing is lost when one replaces the other. Besides the two steps there is a page
 * for customers with no card left to activate.
 */
import { View } from 'react-native';
import { BubbleKit } from '@/components/bubble-kit';
import { EmptyPage } from '@/components/empty-page';
import { TextLink } from '@/components/display';
import { useNavigateOnPress } from '@/components/hooks';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { CashbackCardMediumIcon } from '@/design-system/icons';
import { SuccessIllustration } from '@/design-system/illustrations';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { ActivationPicture } from './ActivationPicture';
import { DiscreteNumberInput } from './DiscreteNumberInput';
import { useCardActivation, type Wallets } from './useCardActivation';

/**
 * SELECTION is only a prefix: each row adds its card id to it. SCREEN marks the steps and the page
 * without cards alike, so finding it doesn't tell them apart.
 */
export const TEST = {
  SCREEN: 'cashback-card-activation-screen',
  SELECTION: 'cashback-card-activation-selection',
  CODE: 'cashback-card-activation-six-digit-input',
  NEXT: 'cashback-card-activation-reveal-button',
  SUBMIT: 'cashback-card-activation-submit-button',
};

/**
 * Derived from the hook, so renaming a field there gives a type error in the steps that use it.
 */
type Activation = ReturnType<typeof useCardActivation>;

/** The steps of an activation: the choice of the card, then the code from its sticker. */
export function ActivationSteps(props: { wallets: Wallets; cardIdToActivate?: string }) {
  const styles = useStyles();
  const activation = useCardActivation(props.wallets, props.cardIdToActivate);
  // This return has to stay below the hooks, which React needs in the same order on every render.
  // It applies at either step, so an empty list also replaces the code input.
  if (activation.candidates.length === 0) return <NothingToActivate />;
  return (
    <View testID={TEST.SCREEN} style={styles.page}>
      <ActivationPicture isOneCard={!activation.isChoosing || activation.candidates.length === 1} />
      {activation.isChoosing ? <Selection {...activation} /> : <Code {...activation} />}
    </View>
  );
}

/**
 * useNavigateOnPress is a hook although it is called inside the JSX, so the button must not become
 * conditional here.
 */
function NothingToActivate() {
  const styles = useStyles();
  return (
    <View testID={TEST.SCREEN} style={styles.page}>
      <EmptyPage picture={SuccessIllustration}>All of your cards have been activated.</EmptyPage>
      <Button onPress={useNavigateOnPress(WalletRoutes.Dashboard)}>Go to your Cashback Card</Button>
    </View>
  );
}

/**
 * A row is marked by comparing card objects and not ids, so selected has to come from the same
 * data as candidates; an equal copy would leave every row unmarked. Next stays disabled until
 * something is selected.
 */
function Selection({ candidates, selected, select, choose }: Activation) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.body}>
        <Typography textAlign="center">Select card for activation</Typography>
        <BubbleKit.Container.Grouped role="radiogroup" aria-label="Card">
          {candidates.map(({ card }) => (
            <BubbleKit.Row.Selection
              key={card.id}
              testID={`${TEST.SELECTION}-${card.id}`}
              icon={CashbackCardMediumIcon}
              selected={card === selected?.card}
              onPress={() => select(card.id)}
            >
              <Typography>
                Card ending <Typography variant="bodyHighlight">{card.last4Digits}</Typography>
              </Typography>
            </BubbleKit.Row.Selection>
          ))}
        </BubbleKit.Container.Grouped>
      </View>
      <Button testID={TEST.NEXT} disabled={!selected} onPress={choose}>
        Next
      </Button>
    </>
  );
}

/**
 * The keys are the values that problem can take, so a new kind of problem needs its text here. The
 * connection text leaves the outcome open, because a request can succeed even though its answer is
 * lost.
 */
const problems = {
  code: "This activation code doesn't match your card. Please try again.",
  connection:
    "We don't know yet whether your card was activated. Please check your connection and try again.",
};

/**
 * Only a wrong code marks the digits as an error; a connection problem shows its text alone. While
 * a request runs, the status replaces the previous problem and the button is disabled. An
 * incomplete code doesn't disable it, so activate can be called with fewer than six digits.
 */
function Code({ selected, code, changeCode, problem, isFirstCard, activate, isActivating }: Activation) {
  const styles = useStyles();
  const openTerms = useNavigateOnPress(CardsRoutes.Terms);
  return (
    <>
      <View style={styles.body}>
        <Typography textAlign="center">
          Enter the 6 digits printed on the sticker on your card ending{' '}
          <Typography variant="bodyHighlight">{selected?.card.last4Digits}.</Typography>
        </Typography>
        <DiscreteNumberInput
          places={6}
          value={code}
          onChange={changeCode}
          error={problem === 'code'}
          caretHidden={false}
          testID={TEST.CODE}
          containerStyle={styles.code}
        />
        {isActivating && (
          <Typography variant="xSmall" role="status" textAlign="center">
            Activating...
          </Typography>
        )}
        {problem && !isActivating && (
          <Typography variant="xSmall" role="alert" textAlign="center" style={styles.problem}>
            {problems[problem]}
          </Typography>
        )}
        {isFirstCard && (
          <Typography variant="small" textAlign="center">
            Activating your card will{' '}
            <Typography variant="smallHighlight">cancel your old one, as well as any partner card</Typography>
            {' on your account.'}
          </Typography>
        )}
        <Typography variant="small" textAlign="center">
          By tapping "Activate card", you accept the{' '}
          <TextLink onPress={openTerms}>Terms and Conditions</TextLink>
        </Typography>
      </View>
      <Button testID={TEST.SUBMIT} disabled={isActivating} onPress={activate}>
        Activate Card
      </Button>
    </>
  );
}

/**
 * Both page and body grow, which pushes the button below the body to the bottom of a tall screen.
 */
const useStyles = makeStyles((theme) => ({
  page: { flexGrow: 1, gap: theme.spacing(3), padding: theme.spacing(2) },
  body: { flexGrow: 1, gap: theme.spacing(2) },
  code: { alignSelf: 'center', width: '100%', maxWidth: 340, marginVertical: theme.spacing(1) },
  problem: { color: theme.dark ? theme.input.error.text : theme.colors.error },
}));
