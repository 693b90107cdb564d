/*
 * Shows the claims number as a button that starts a call, with a note on charges. The caller
 * decides whether there is a number to show, so this component expects one.
 */
import { View } from 'react-native';
import { callNumber } from '@/components/calling';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { PhoneMediumIcon } from '@/design-system/icons';
import { useTrackBoilerCoverAppClaimsHotlineNumberClicked } from '../analytics';
import { productInfo } from '../policies/policyRules';
import type { Policy } from './types';

/** A button that calls the claims line. */
export function MakeAClaim({ policy, claimsNumber }: { policy: Policy; claimsNumber: string }) {
  const styles = useStyles();
  const trackClicked = useTrackBoilerCoverAppClaimsHotlineNumberClicked();
  // The event belongs to boiler cover, so it is sent only for the 'Boiler' class, while the call
  // is made for every policy. Tracking comes first and isn't awaited, so it doesn't hold up the
  // call.
  const call = () => {
    if (productInfo(policy).productClass === 'Boiler') trackClicked();
    callNumber(claimsNumber);
  };
  return (
    <View style={styles.section}>
      <Typography variant="h4" role="heading">
        Make a claim
      </Typography>
      <Typography>If you need to make a claim, press the button below to speak to an advisor.</Typography>
      <Button testID="claims-number" mode="outlined" icon={PhoneMediumIcon} onPress={call}>
        {claimsNumber}
      </Button>
      <Typography variant="small">
        *Additional charges, such as connection fees or service fees, may be applicable to each call made.
      </Typography>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing(1.5), paddingVertical: spacing(3) },
}));
