/*
 * Shows a fixed sales page for people without an energy contract, ending in a button that starts a
 * call to customer services. It takes no props and loads nothing, so the texts here are all that
 * decides what is read.
 */
import { View } from 'react-native';
import { BulletsList } from '@/components/bullets';
import { callCustomerServices } from '@/components/calling';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { AwardIllustration, EnergyOfferIllustration } from '@/design-system/illustrations';

/**
 * The entries are shown as they stand, in this order. The first is in single quotes because its
 * text holds double ones, so its apostrophe has to be escaped.
 */
const upsellList = [
  'We\'ll always beat the Ofgem "fair price" calculation by up to £50.',
  'We promise to keep our prices lower than the price cap for as long as you remain a customer',
  'We think smart meters are the future so we offer a free upgrade to smart',
];

/**
 * The whole page is one column whose gap spaces texts, pictures and button alike, so a new element
 * needs no margin of its own.
 */
export function EnergyUpsellScreen() {
  const styles = useStyles();
  return (
    <NavigationContainer title="Not a QV energy customer?">
      <View style={styles.column}>
        <Typography variant="h3" role="heading">
          Great value energy, now and always
        </Typography>
        <Typography>
          Get award-winning energy, long-term savings, and peace of mind with our UK-based customer service.
        </Typography>
        <EnergyOfferIllustration width={160} height={160} style={styles.picture} />
        <BulletsList elements={upsellList} />
        <AwardIllustration width={160} height={160} style={styles.picture} />
        <Typography>
          We’re really proud of our services. But don’t just take it from us. We won not one, but two awards
          at Uswitch Energy Awards for 2021.
        </Typography>
        <Typography>
          And it’s not just our energy that wins awards – our Customer Services team is regularly recognised,
          too.
        </Typography>
        <Button onPress={callCustomerServices}>Call us</Button>
      </View>
    </NavigationContainer>
  );
}

/**
 * The pictures have a fixed width of 160, so they centre themselves while the texts keep the full
 * width of the column.
 */
const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing(2), padding: spacing(2) },
  picture: { alignSelf: 'center' },
}));
