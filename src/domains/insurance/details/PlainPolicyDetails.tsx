/*
 * Lays out a policy in a single column: its facts, the claims line and the documents. The
 * product's title, class and claims number come from productInfo, and the documents from
 * policyDocuments. Parts without data are left out, and the settings open on a screen of their
 * own.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { callNumber } from '@/components/calling';
import { NavigateRow } from '@/components/rows';
import { Button, IconButton, makeStyles, Typography } from '@/design-system/first';
import { DocumentIcon, SettingsIcon } from '@/design-system/icons';
import { formatDate, isProtectorPolicy, productInfo } from '../policies/policyRules';
import { InsuranceRoutes } from '../routeNames';
import { policyDocuments } from './policyDocuments';
import type { Policy } from './types';
import { useOpenDocument } from './useOpenDocument';

/** A policy in the old look. */
export function PlainPolicyDetails({ policy }: { policy: Policy }) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const openDocument = useOpenDocument();
  // The class is needed only for the settings route, and the title serves as the cover level.
  const { title, claimsNumber, productClass } = productInfo(policy);
  const documents = policyDocuments(policy);
  // A row with an empty value is skipped when the rows are drawn, so a missing value doesn't leave
  // a bare label. The labels double as React keys and must stay unique.
  const rows = [
    ['Policy number:', policy.reference],
    ['Policy start date:', formatDate(policy.startDate)],
    ['Policy end date:', formatDate(policy.endDate)],
    ['Policy cover level:', title],
  ];
  // The flag for a home policy travels as the text 'true' or 'false'. The receiver has to compare
  // the text, since 'false' is itself a truthy string.
  const openSettings = () =>
    navigate(InsuranceRoutes.PolicySettings, {
      policyId: policy.id,
      isHome: productClass === 'Home' ? 'true' : 'false',
    });
  // The settings button is left out for protector policies, and the documents heading appears only
  // if there is at least one document.
  return (
    <View testID="policy-details" style={styles.column}>
      <View style={styles.title}>
        <Typography variant="h4" role="heading">
          Policy information
        </Typography>
        {!isProtectorPolicy(policy) && (
          <IconButton
            testID="policy-settings-button"
            icon={SettingsIcon}
            label="Policy settings"
            onPress={openSettings}
          />
        )}
      </View>
      {rows.map(
        ([label, value]) =>
          value && (
            <Typography key={label}>
              {label} <Typography variant="bodyHighlight">{value}</Typography>
            </Typography>
          ),
      )}
      {claimsNumber && <ClaimsLine claimsNumber={claimsNumber} />}
      {documents.length > 0 && (
        <>
          <Typography variant="h4" role="heading" style={styles.documents}>
            Policy documents
          </Typography>
          <View>
            {documents.map((document) => (
              <NavigateRow
                key={document.id}
                testID={document.testID}
                title={document.name}
                icon={DocumentIcon}
                style={styles.document}
                onPress={() => openDocument(document)}
              />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

/**
 * Calls the number directly without sending an event, unlike MakeAClaim in the new look. It is
 * rendered only when the product has a claims number.
 */
function ClaimsLine({ claimsNumber }: { claimsNumber: string }) {
  const styles = useStyles();
  return (
    <View style={styles.claims}>
      <Typography>Claims line:</Typography>
      <Button testID="claims-number" mode="text" size="small" onPress={() => callNumber(claimsNumber)}>
        {claimsNumber}
      </Button>
    </View>
  );
}

/**
 * The negative margin of a document row cancels the column's padding, so the row spans the full
 * width. Change both together.
 */
const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing(1.5), padding: spacing(2) },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  claims: { flexDirection: 'row', alignItems: 'center' },
  documents: { marginTop: spacing(2) },
  document: { marginHorizontal: -spacing(2) },
}));
