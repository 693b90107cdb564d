/*
 * Draws the message and the buttons that useGetBillDueMessageData chooses for the bill. The title
 * is always there, and the other parts follow in a fixed order if the hook returns them.
 */
import { View } from 'react-native';
import { Button, makeStyles } from '@/design-system/first';
import { PhoneMediumIcon } from '@/design-system/icons';
import { BillText } from '../BillText';
import { TextButton } from './TextButton';
import { useGetBillDueMessageData, type DueMessageProps } from './useGetBillDueMessageData';

export const billDueMessageTestId = 'bill-due-message';

export function BillDueMessage(props: DueMessageProps) {
  const styles = useStyles();
  // Each button brings its own text and handler, so the choice between calling, paying and reading
  // more is made in the hook. A new case needs a change here only if it has a new kind of part.
  const { title, info, call, pay, footer } = useGetBillDueMessageData(props);
  return (
    <View testID={billDueMessageTestId} style={styles.message}>
      <BillText>{title}</BillText>
      {info && <TextButton onPress={info.onPress}>{info.text}</TextButton>}
      {call && (
        <Button mode="outlined" size="small" icon={PhoneMediumIcon} onPress={call.onPress}>
          {call.text}
        </Button>
      )}
      {pay && <Button onPress={pay.onPress}>{pay.text}</Button>}
      {footer && (
        <BillText variant="small" textAlign="center">
          {footer}
        </BillText>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ message: { gap: spacing(1.5) } }));
