import { useNavigateOnPress } from '@/components/hooks';
import { Alert, Typography } from '@/design-system/first';
import { OnboardingRoutes } from '../routeNames';
import { requiresIDDocument } from './identityRules';
import { useIdentity } from './useIdentity';

/** A banner for other pages, shown while the customer has to upload an identity document. */
export const CBCIDVerification = () =>
  requiresIDDocument(useIdentity().data?.account) ? <IDDocumentCheckRequired /> : null;

const IDDocumentCheckRequired = () => (
  <Alert variant="warning" onPress={useNavigateOnPress(OnboardingRoutes.IDVerification)}>
    <Typography variant="bodyHighlight">Tap to do an ID check</Typography>
    <Typography>We need to check your ID before we can send you a cashback card.</Typography>
  </Alert>
);
