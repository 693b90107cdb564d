/*
 * Gives its children a raised, rounded frame, shared by the header of the bills and the card for
 * customers without any.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles, surfaces } from '@/design-system/first';

export const billsHeaderCardTestId = 'bills-header-card';

export function BillsHeaderCard({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <View testID={billsHeaderCardTestId} style={styles.card}>
      {children}
    </View>
  );
}

/**
 * The shadow belongs to the light theme only, as the second value is for the dark one.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  card: {
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(2.5),
    borderRadius: 16,
    backgroundColor: surfaces.raised,
    boxShadow: DynamicValue('0 4px 12px rgba(30, 10, 70, 0.08)', 'none'),
  },
}));
