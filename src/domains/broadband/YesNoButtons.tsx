import { View } from 'react-native';
import { Button, makeStyles } from '@/design-system/first';

export type Answer = 'YES' | 'NO';

type Props = { answer?: Answer; onYes: () => void; onNo: () => void };

/** The two answers to a question such as "Was this helpful?". The chosen one is filled. */
export function YesNoButtons({ answer, onYes, onNo }: Props) {
  const styles = useStyles();
  return (
    <View role="radiogroup" style={styles.row}>
      <Button size="small" isChosen={answer === 'YES'} onPress={onYes}>
        👍 Yes
      </Button>
      <Button size="small" isChosen={answer === 'NO'} onPress={onNo}>
        👎 No
      </Button>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ row: { flexDirection: 'row', gap: spacing(2) } }));
