/*
 * Draws a box of two short texts with links to the retail partners and to the prize draw. It knows
 * no routes and tracks nothing: pressing a link calls a function from its parent. The number of
 * partners comes from `useRetailerCount`, and the name of the draw from the build settings.
 */
import { View } from 'react-native';
import { buildSettings } from '@/core/buildSettings';
import { DynamicValue, makeDynamicStyles, TextLink, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { useRetailerCount } from '../retailers/useRetailerCount';

/**
 * `TopRetailPartners` supplies both. Its function for the retailers also tracks the press, while
 * the one for the prize draw just navigates.
 */
type Props = { navigateToRetailers: () => void; navigateToMagic: () => void };

export function DidYouKnow({ navigateToRetailers, navigateToMagic }: Props) {
  const styles = useStyles();
  const count = useRetailerCount();
  // JSX drops white space that contains a line break, so the explicit spaces keep the links apart
  // from the words around them.
  return (
    <View style={styles.box}>
      <Typography variant="smallHighlight">Did you know?</Typography>
      <Typography>
        We now have over {count}{' '}
        <TextLink variant="bodyHighlight" style={styles.link} onPress={navigateToRetailers}>
          Retail Partners
        </TextLink>{' '}
        paying up to 10% cashback.
      </Typography>
      <Typography>
        Every time you shop at a Retail Partner you stand a chance of winning 100% cashback with{' '}
        <TextLink variant="bodyHighlight" style={styles.link} onPress={navigateToMagic}>
          {buildSettings.prizeDrawName}
        </TextLink>
        .
      </Typography>
    </View>
  );
}

const useStyles = makeDynamicStyles((theme) => ({
  box: {
    gap: theme.spacing(1),
    padding: theme.spacing(2),
    borderRadius: 8,
    backgroundColor: DynamicValue(colors.cyan50, colorsDark.grey200),
  },
  link: { color: DynamicValue(colors.cyan600, colorsDark.cyan700) },
}));
