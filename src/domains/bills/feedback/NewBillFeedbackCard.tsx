/*
 * Draws a card that opens the feedback survey when pressed, with two texts beside a picture. The
 * variant selects the first text, ends the test ID and goes along to the survey route as a
 * parameter.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { Card, DynamicValue, makeDynamicStyles, surfaces } from '@/design-system/first';
import { BillFeedbackIllustration } from '@/design-system/illustrations';
import { colors, colorsDark } from '@/design-system/tokens';
import type { AccountBill } from '../list/billRules';
import { getMonthString } from '@/components/formatters';
import { BillsRoutes } from '../routeNames';
import { BillText } from '../BillText';
import { BillFeedbackCardVariant } from './survey';

type Props = { currentMonthBill: AccountBill; variant: BillFeedbackCardVariant };

/**
 * For the New variant the bill must have an invoice date with seconds, since the text names its
 * month. The Old text doesn't read the bill.
 */
export function NewBillFeedbackCard({ currentMonthBill, variant }: Props) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  return (
    <Card
      testID={`bill-feedback-card-${variant}`}
      style={styles.card}
      onPress={() => navigate(BillsRoutes.BillFeedback, { variant })}
    >
      <View style={styles.texts}>
        <BillText>
          {variant === BillFeedbackCardVariant.New
            ? `We've changed the look of your bill for ${getMonthString(currentMonthBill.invoiceDate!.seconds!)}!`
            : 'We want your feedback so we can improve your bill'}
        </BillText>
        <BillText variant="bodyHighlight" style={styles.highlight}>
          Tell us what you think
        </BillText>
      </View>
      <BillFeedbackIllustration />
    </Card>
  );
}

/**
 * The texts fill the card's whole height and are pushed to its top and bottom. For that the card
 * gives up its vertical padding, and the texts bring their own.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    minHeight: 116,
    paddingVertical: 0,
    backgroundColor: surfaces.card,
  },
  texts: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between', paddingVertical: spacing(2) },
  highlight: { color: DynamicValue(colors.cyan600, colorsDark.cyan700) },
}));
