/*
 * Builds the dashboard's prompts from one shared layout of picture, title, text and button. The
 * exported prompts fix the wording and test ids and leave the press to the caller, so nothing here
 * navigates. The two identity prompts share all but their text and outer test id.
 */
import type { ComponentType } from 'react';
import { Button, Card, makeStyles, Typography } from '@/design-system/first';
import { CardsInThePostIllustration, IdentityIllustration } from '@/design-system/illustrations';

export const DashboardPromptsTest = {
  activateCards: 'activate-cards',
  canActivateCard: 'can-activate-card',
  provideYourIdentity: 'provide-your-identity',
  requiresIdDocuments: 'requires-id-documents',
  requiresIdRecheck: 'requires-id-recheck',
};

type PromptProps = {
  testID: string;
  /**
   * The component itself, not a rendered element. Prompt renames it to Picture because JSX takes a
   * lower-case tag for a built-in element.
   */
  picture: ComponentType;
  title: string;
  text: string;
  button: string;
  buttonTestID: string;
  onPress: () => void;
};

/** A task for the customer, with its button. */
function Prompt({ testID, picture: Picture, title, text, button, buttonTestID, onPress }: PromptProps) {
  const styles = useStyles();
  return (
    <Card testID={testID} style={styles.card}>
      <Picture />
      <Typography variant="h4" role="heading" textAlign="center" style={styles.title}>
        {title}
      </Typography>
      <Typography textAlign="center" style={styles.text}>
        {text}
      </Typography>
      <Button testID={buttonTestID} onPress={onPress} style={styles.button}>
        {button}
      </Button>
    </Card>
  );
}

/**
 * Has fixed wording and takes no name, unlike the identity prompts.
 */
export const ActivationPrompt = ({ onPress }: { onPress: () => void }) => (
  <Prompt
    testID={DashboardPromptsTest.canActivateCard}
    picture={CardsInThePostIllustration}
    title="Your new cards are on the way"
    text="Your cards are in the post. Activate them as soon as possible"
    button="Activate your card"
    buttonTestID={DashboardPromptsTest.activateCards}
    onPress={onPress}
  />
);

type IDProps = {
  /** The person who has to prove their identity. */
  name?: string | null;
  onPress: () => void;
};

/**
 * Spread first in both identity prompts, so a property written after it would win. Both buttons
 * thus carry the same test id; the outer id tells the prompts apart.
 */
const verify = {
  picture: IdentityIllustration,
  title: 'Action Required',
  button: 'Verify your identity',
  buttonTestID: DashboardPromptsTest.provideYourIdentity,
};

/**
 * An empty name counts as missing too, because of ||: the text then reads 'we need the main
 * cardholder to provide proof of identity'.
 */
export const RequiresIDDocumentPrompt = ({ name, onPress }: IDProps) => (
  <Prompt
    {...verify}
    testID={DashboardPromptsTest.requiresIdDocuments}
    text={`To process your cashback card we need ${name || 'the main cardholder'} to provide proof of identity. It takes two minutes.`}
    onPress={onPress}
  />
);

/**
 * For a card already in use, going by its text, where the prompt above speaks of one still to be
 * processed.
 */
export const RequiresIDRecheckPrompt = ({ name, onPress }: IDProps) => (
  <Prompt
    {...verify}
    testID={DashboardPromptsTest.requiresIdRecheck}
    text={`To continue using your Cashback Card as normal, please provide proof of identity for ${name || 'the main cardholder'}. It takes two minutes.`}
    onPress={onPress}
  />
);

const useStyles = makeStyles((theme) => ({
  card: { alignItems: 'center', backgroundColor: 'transparent' },
  title: { marginTop: theme.spacing(2), marginBottom: theme.spacing(1) },
  text: { marginBottom: theme.spacing(2) },
  button: { width: 220 },
}));
