/*
 * Provides the building blocks of the order's summary: a titled block that closes with a line, and
 * a row that pairs a label with its value. Both take their looks from one set of styles.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles, Typography } from '@/design-system/first';

/** A section of the order's summary, with a line below it. */
export function Section({
  title,
  isLast = false,
  children,
}: {
  title: string;
  /**
   * Removes the line but keeps the padding below the content.
   */
  isLast?: boolean;
  children: ReactNode;
}) {
  const styles = useStyles();
  return (
    <View style={[styles.section, isLast && styles.last]}>
      <Typography variant="h4" role="heading">
        {title}
      </Typography>
      {children}
    </View>
  );
}

/**
 * The row is one accessible element, so a screen reader reads label and value together. The fixed
 * label width lines the values up, and a value too long for the rest of the row wraps below its
 * label.
 */
export function SummaryRow({ label, children }: { label: string; children: string }) {
  const styles = useStyles();
  return (
    <View accessible style={styles.detail}>
      <Typography style={styles.label}>{label}</Typography>
      <Typography variant="bodyHighlight" style={styles.value}>
        {children}
      </Typography>
    </View>
  );
}

const useStyles = makeStyles(({ input, spacing }) => ({
  section: {
    gap: spacing(1),
    paddingBottom: spacing(2),
    borderBottomWidth: 1,
    borderBottomColor: input.outline,
  },
  last: { borderBottomWidth: 0 },
  detail: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing(2) },
  label: { width: 128 },
  value: { flexShrink: 1, maxWidth: '100%' },
}));
