import { View } from 'react-native';
import { BubbleKit } from '@/components/bubble-kit';
import { makeStyles } from '@/design-system/first';
import { EnergyCard } from './EnergyCard';
import { useEnergyMrAccountServicesQuery } from './prepay.generated';
import { usePrepayCustomer } from './usePrepayCustomer';

/** Shows prepay customers where to top up, and nobody else anything. */
export function ServicesCards() {
  const styles = useStyles();
  const { data } = useEnergyMrAccountServicesQuery();
  const card = usePrepayCustomer(data?.energyMRAccountServices);
  if (!card) return null;
  return (
    <View style={styles.section}>
      <BubbleKit.Container.Cards title="Your services">
        <EnergyCard {...card} />
      </BubbleKit.Container.Cards>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { paddingHorizontal: spacing(2), paddingTop: spacing(2) },
}));
