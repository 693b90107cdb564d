/*
 * Builds a policy page from up to four sections: the details, the documents, the claim button and
 * the settings. Sections that don't apply are dropped before the page is drawn, and separators go
 * between those that remain. The auto-renewal switch works in place: it runs an action and shows
 * the saved choice until the policy carries the same value.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useAction, useJustSaved } from '@/components/actions';
import { Separator } from '@/components/list-kit';
import { NavigateRow } from '@/components/rows';
import { makeStyles, Switch, Typography } from '@/design-system/first';
import { DocumentIcon } from '@/design-system/icons';
import { colors } from '@/design-system/tokens';
import {
  formatAddress,
  formatTerm,
  getPolicyState,
  getStatusText,
  isProtectorPolicy,
  productInfo,
} from '../policies/policyRules';
import { autoRenewalChange } from './autoRenewalChange';
import { MakeAClaim } from './MakeAClaim';
import { policyDocuments } from './policyDocuments';
import type { Policy } from './types';
import { useOpenDocument } from './useOpenDocument';

export const TEST = { SCREEN: 'policy-details' };

/**
 * Only the exact name 'IPID' is replaced. Any other name is shown as it came.
 */
const formatDocsName = (name: string) => (name === 'IPID' ? 'Insurance Product Information' : name);

/** A policy in the new look. */
export function PolicyDetails({ policy }: { policy: Policy }) {
  const styles = useStyles();
  const openDocument = useOpenDocument();
  const documents = policyDocuments(policy);
  const { claimsNumber, coverLevel } = productInfo(policy);
  // Only the 'active' state keeps the green dot. Every other state turns it gold, because the
  // later style in the array wins.
  const isLive = getPolicyState(policy) === 'active';
  // An address without a first line gives an empty value, and the row is then skipped together
  // with its label.
  const rows = [
    ['Address:', policy.address?.line1 && formatAddress(policy.address)],
    ['Policy Dates:', formatTerm(policy)],
    ['Cover Level:', coverLevel],
    ['Policy Number:', policy.reference],
  ];
  // Each condition leaves either an element or a falsy value, and the filter at the end removes
  // the falsy ones. Without it, an absent section would still take a place and get a separator.
  // With no documents and no claims number, the settings move up to place 1, and the page has a
  // single separator.
  const sections = [
    <View key="information" style={styles.section}>
      <Typography variant="h4" role="heading">
        Policy Details
      </Typography>
      <View style={styles.status}>
        <Typography>{getStatusText(policy)}</Typography>
        <View style={[styles.dot, !isLive && styles.notLive]} />
      </View>
      {rows.map(
        ([label, value]) =>
          value && (
            <View key={label} style={styles.row}>
              <Typography>{label}</Typography>
              <Typography variant="bodyHighlight" textAlign="right" style={styles.value}>
                {value}
              </Typography>
            </View>
          ),
      )}
    </View>,
    documents.length > 0 && (
      <View key="documents" style={styles.section}>
        <Typography variant="h4" role="heading">
          Policy Documents
        </Typography>
        <View>
          {documents.map((document, place) => (
            <Fragment key={document.id}>
              {place > 0 && <Separator mx="$0" />}
              <NavigateRow
                testID={document.testID}
                title={formatDocsName(document.name)}
                chevron={DocumentIcon}
                style={styles.document}
                onPress={() => openDocument(document)}
              />
            </Fragment>
          ))}
        </View>
      </View>
    ),
    claimsNumber && <MakeAClaim key="claim" policy={policy} claimsNumber={claimsNumber} />,
    !isProtectorPolicy(policy) && <PolicySettings key="settings" policy={policy} />,
  ].filter(Boolean);
  // A separator is drawn before each section except the first, so none appears at the top or after
  // the last one.
  return (
    <View testID={TEST.SCREEN} style={styles.column}>
      {sections.map((section, place) => (
        <Fragment key={place}>
          {place > 0 && <Separator mx="$0" />}
          {section}
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Takes the policy's id as the key for both the action and its saved value, so the switch of one
 * policy doesn't show the change of another.
 */
function PolicySettings({ policy: { id, product, autoRenewalPreferred } }: { policy: Policy }) {
  const styles = useStyles();
  const { run, isRunning } = useAction(autoRenewalChange, id);
  // The comparison tells when the loaded policy has caught up with the saved choice, after which
  // the policy's own value can be used again.
  const saved = useJustSaved(autoRenewalChange, id, (autoRenewal) => autoRenewal === autoRenewalPreferred);
  // A saved false must win over a loaded true, which is why the fallback is ?? and not ||. If
  // neither value is set, the switch is off. It is disabled while a change runs, so a second
  // toggle can't overlap the first.
  return (
    <View style={styles.section}>
      <Typography variant="h4" role="heading">
        Policy Settings
      </Typography>
      <View style={styles.setting}>
        <Typography style={styles.switched}>Auto-renew my policy</Typography>
        <Switch
          aria-label="Auto-renew my policy"
          isChecked={(saved ?? autoRenewalPreferred) === true}
          disabled={isRunning}
          onToggle={(autoRenewal) => run({ policyId: id, product, autoRenewal })}
        />
      </View>
    </View>
  );
}

/**
 * The document rows undo the column's side padding with an equal negative margin and reach the
 * edges, so the two spacings must change together.
 */
const useStyles = makeStyles(({ spacing }) => ({
  column: { paddingHorizontal: spacing(2), paddingBottom: spacing(2) },
  section: { gap: spacing(1.5), paddingVertical: spacing(3) },
  status: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.apple400 },
  notLive: { backgroundColor: colors.gold300 },
  // In large type, the value wraps below its label.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing(2) },
  value: { flexGrow: 1, flexShrink: 1 },
  setting: { flexDirection: 'row', gap: spacing(2) },
  switched: { flex: 1 },
  document: { marginHorizontal: -spacing(2) },
}));
