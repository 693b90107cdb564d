import { useNavigateOnPress, useRefreshOnFocus } from '@/components/hooks';
import { Alert, Typography } from '@/design-system/first';
import { OnboardingRoutes } from '../routeNames';
import { requiresIDDocument } from './identityRules';
import { useIdentity } from './useIdentity';

/** A banner for other pages, shown while the customer has to upload an identity document. */
export function CBCIDVerification() {
  const result = useIdentity();
  const isRequired = requiresIDDocument(result.data?.account);
  // The document may have been accepted since the last visit.
  useRefreshOnFocus(...(isRequired ? [result] : []));
  return isRequired ? <IDDocumentCheckRequired /> : null;
}

const IDDocumentCheckRequired = () => (
  <Alert variant="warning" onPress={useNavigateOnPress(OnboardingRoutes.IDVerification)}>
    <Typography variant="bodyHighlight">Tap to do an ID check</Typography>
    <Typography>We need to check your ID before we can send you a cashback card.</Typography>
  </Alert>
);
