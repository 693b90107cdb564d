/*
 * Explains to customers with neither bills nor a balance why the screen is empty, with a link to a
 * help article and a picture below. It doesn't scroll by itself, so Bills puts it into a
 * ScrollView.
 */
import { View } from 'react-native';
import { column } from '@/design-system/column';
import { makeStyles } from '@/design-system/first';
import { BillIllustration } from '@/design-system/illustrations';
import { BillText } from '../BillText';
import { useBillingHelp, WHEN_WILL_MY_FIRST_BILL_BE_READY_ARTICLE_ID } from '../useBillingHelp';
import { BillsHeaderCard } from './BillsHeaderCard';
import { TextButton } from './TextButton';

/** For new customers, until their first bill is out. */
export function NoBills() {
  const styles = useStyles();
  // There is no previous bill, so the hook gets no date, unlike in BillNotReady.
  const { openArticle } = useBillingHelp();
  // The explanation is a string in braces because \n in plain JSX text wouldn't become a line
  // break. As in BillNotReady, openArticle only returns the handler here.
  return (
    <View style={styles.column}>
      <BillsHeaderCard>
        <BillText variant="h4" role="heading" gutterBottom>
          Your first bill isn't ready yet
        </BillText>
        <BillText gutterBottom>
          {'While we get your services live it can sometimes take a little longer to get your first bill ready.' +
            "\n\nWe'll notify you when it's available."}
        </BillText>
        <TextButton
          onPress={openArticle('WhenWillMyFirstBillBeReady', WHEN_WILL_MY_FIRST_BILL_BE_READY_ARTICLE_ID)}
        >
          When will my bill be ready?
        </TextButton>
      </BillsHeaderCard>
      <BillIllustration style={styles.picture} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { ...column, padding: spacing(2) },
  picture: { alignSelf: 'center', marginTop: spacing(4) },
}));
