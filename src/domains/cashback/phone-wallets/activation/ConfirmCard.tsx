/*
 * Shows the card between an explanation and a warning, and asks for a decision. Neither button
 * changes anything here: the view stays until the parent renders another one. Under ActivationView
 * that happens at once, because accepting sets the status to loading before the activation starts,
 * which also takes the accept button away during the work.
 */
import { View } from 'react-native';
import { MessageScreen } from '@/components/message-screen';
import { Alert, Button, DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { InformationMediumContainedIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import { CardTile } from '../CardTile';
import type { PhoneWalletCard } from '../types';

type Props = {
  title: string;
  text: string;
  warning: string;
  /** The label of the button that confirms. */
  accept: string;
  card: PhoneWalletCard;
  onAccept: () => void;
  onCancel: () => void;
  testIDs: { screen: string; accept: string; cancel: string };
};

/** Asks the customer to confirm that the card is added to the phone's wallet. */
export function ConfirmCard({ title, text, warning, accept, card, onAccept, onCancel, testIDs }: Props) {
  const styles = useStyles();
  return (
    <MessageScreen
      testID={testIDs.screen}
      title={title}
      text={
        <>
          <Typography textAlign="center">{text}</Typography>
          <View style={styles.card}>
            <CardTile card={card} />
          </View>
          <Alert variant="warning" icon={<InformationMediumContainedIcon color={styles.icon.color} />}>
            {warning}
          </Alert>
        </>
      }
    >
      <Button testID={testIDs.accept} onPress={onAccept}>
        {accept}
      </Button>
      <Button testID={testIDs.cancel} mode="outlined" onPress={onCancel}>
        Cancel
      </Button>
    </MessageScreen>
  );
}

/**
 * The icon entry is not applied as a style. Its colour is read as styles.icon.color and handed to
 * the icon's color prop, which keeps the light and dark values together with the other colours.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  card: {
    width: '100%',
    marginVertical: spacing(2),
    padding: spacing(2),
    borderWidth: 1,
    borderRadius: spacing(2),
    borderColor: DynamicValue(colors.grey300, colorsDark.grey400),
  },
  icon: { color: DynamicValue(colors.gold600, colors.gold300) },
}));
