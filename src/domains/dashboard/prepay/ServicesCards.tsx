/*
 * Shows the energy card under the heading "Your services" to customers with a prepay service, and
 * nothing to others. The query's services go through usePrepayCustomer, whose result both decides
 * whether the card appears and supplies its props.
 */
import { View } from 'react-native';
import { useEnergyMrAccountServicesQuery } from '@/core/graphql/services.generated';
import { BubbleKit } from '@/components/bubble-kit';
import { makeDynamicStyles, raised } from '@/design-system/first';
import { EnergyCard } from './EnergyCard';
import { usePrepayCustomer } from './usePrepayCustomer';

/** The card on which prepay customers top up. Other customers don't see it. */
export function ServicesCards() {
  const styles = useStyles();
  const { data } = useEnergyMrAccountServicesQuery();
  const card = usePrepayCustomer(data?.energyMRAccountServices);
  // Also the case before the query has data, since undefined services count as none.
  if (!card) return null;
  return (
    <View style={styles.section}>
      <BubbleKit.Container.Cards title="Your services" rowStyle={styles.card}>
        <EnergyCard {...card} />
      </BubbleKit.Container.Cards>
    </View>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  section: { paddingHorizontal: theme.spacing(2), paddingTop: theme.spacing(2) },
  card: raised(theme),
}));
