/*
 * Lays out the service tiles in a wrapping grid and passes each one its data and press handler.
 * Whether any service is news decides for all tiles at once if they show their states and stand at
 * full height.
 */
import { View } from 'react-native';
import { makeStyles } from '@/design-system/first';
import { ServiceTile } from './ServiceTile';
import { useServicesDashboard } from './useServicesDashboard';

/**
 * Below the full 156 of a tile, which makes the tile centre its title.
 */
const COMPACT_HEIGHT = 130;

/** The tiles of the customer's services, two in a row. */
export function ServicesDashboard() {
  const styles = useStyles();
  const { loading, services, hasNews, handlePress } = useServicesDashboard();
  // A label serves three ends: 'energy' is the key, becomes the title 'Energy' and ends the test
  // ID 'service-tile-energy'.
  return (
    <View style={styles.grid}>
      {services.map((service) => (
        <ServiceTile
          key={service.label}
          title={service.label[0]!.toUpperCase() + service.label.slice(1)}
          Icon={service.Icon}
          iconBackgroundColor={service.iconBackgroundColor}
          iconColor={service.iconColor}
          CTALabel={service.buttonText}
          onCTAPress={() => handlePress(service)}
          status={service.status}
          displayStatus={hasNews ? service.statusDescription : undefined}
          height={hasNews ? undefined : COMPACT_HEIGHT}
          loading={loading}
          testID={`service-tile-${service.label}`}
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(2), padding: spacing(2) },
}));
