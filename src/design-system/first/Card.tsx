import { View, type PressableProps, type ViewProps } from 'react-native';
import { gutter, type Gutter } from './gutter';
import { makeStyles } from './makeStyles';
import { Pressable } from './Pressable';

type Props = ViewProps & {
  /** The background, in place of the theme's. */
  color?: string;
  gutterBottom?: Gutter;
  onPress?: PressableProps['onPress'];
  'data-test'?: string;
};

/** A surface. Only with `onPress` is the whole card one button, so that the controls in a plain card can be reached. */
export function Card({ color, gutterBottom, style, onPress, 'data-test': dataTest, ...others }: Props) {
  const styles = useStyles();
  const props = {
    testID: dataTest,
    ...others,
    style: [styles.card, color && { backgroundColor: color }, gutter(gutterBottom), style],
  };
  return onPress ? <Pressable {...props} onPress={onPress} /> : <View {...props} />;
}

const useStyles = makeStyles((theme) => ({
  card: { backgroundColor: theme.card.background, borderRadius: 16, padding: theme.spacing(2) },
}));
