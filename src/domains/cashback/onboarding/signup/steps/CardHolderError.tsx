/*
 * Picks one of three explanations for a holder who can't be used: too young, contact details
 * missing, or personal details missing. It doesn't check that something is wrong, so the caller
 * must render it for unusable holders only.
 */
import { View } from 'react-native';
import { openURL } from '@/components/calling';
import { Alert, makeStyles, TextLink, Typography } from '@/design-system/first';
import { CONTACT_URL } from '../../../shared/constants';
import type { CardHolder } from '../cardHolder';
import { isTooYoung, personValidation } from '../validation';

/** Explains why an account holder can't get a card: they are too young, or their details are incomplete. */
export function CardHolderError({ holder }: { holder: CardHolder }) {
  const styles = useStyles();
  // Age comes first, since completing the details wouldn't help someone under 18.
  if (isTooYoung(holder)) return <Alert icon>You must be 18 to use a Cashback Card</Alert>;
  // When the personal details pass, the contact details are taken to be the gap, and the customer
  // can update those in the app.
  const needsContact = personValidation.safeParse(holder).success;
  return (
    <Alert icon>
      <View style={styles.texts}>
        <Typography>
          These details look incomplete. To order a Cashback Card, we need your{' '}
          {needsContact ? 'mobile number and email address' : 'full first name, last name, and date of birth'}
          .
        </Typography>
        <Typography>
          {needsContact
            ? 'You can update them in the Account Settings section of the app, or '
            : 'To update these details, please '}
          <TextLink onPress={() => openURL(CONTACT_URL)}>contact us</TextLink>.
        </Typography>
      </View>
    </Alert>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ texts: { gap: spacing(1) } }));
