import { View } from 'react-native';
import { openURL } from '@/components/calling';
import { Alert, makeStyles, TextLink, Typography } from '@/design-system/first';
import { CONTACT_URL } from '../../../constants';

/** What the account knows of somebody isn't enough for a card. */
export function CardHolderError() {
  const styles = useStyles();
  return (
    <Alert icon>
      <View style={styles.texts}>
        <Typography>
          These details look incomplete. To order a Cashback Card, we need your full first name, last name,
          and date of birth.
        </Typography>
        <Typography>
          To update these details, please <TextLink onPress={() => openURL(CONTACT_URL)}>contact us</TextLink>
          .
        </Typography>
      </View>
    </Alert>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ texts: { gap: spacing(1) } }));
