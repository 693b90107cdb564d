/*
 * Draws a cyan note with an icon, a title and a text, used for declined payments and for cashback
 * wins.
 */
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles, Pressable, Typography } from '@/design-system/first';
import { ChevronRightMediumIcon, InformationMediumContainedIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';

type Props = {
  title: string;
  subtext: string;
  /**
   * Independent of `onPress`: the chevron is just a picture and does not make the box pressable.
   */
  displayChevron?: boolean;
  onPress?: () => void;
  testID?: string;
};

/** A box with a note about a transaction. With `onPress` it can be pressed. */
export function TransactionAlert({ title, subtext, displayChevron = false, onPress, testID }: Props) {
  const styles = useStyles();
  // Built once, so that the pressable and the plain box look the same.
  const content = (
    <>
      <InformationMediumContainedIcon color={styles.icon.color} />
      <View style={styles.text}>
        <Typography variant="bodyHighlight" style={styles.title}>
          {title}
        </Typography>
        <Typography>{subtext}</Typography>
      </View>
      {displayChevron && <ChevronRightMediumIcon color={styles.chevron.color} />}
    </>
  );
  // Without a handler the box is a plain view, so it does not present itself as something to
  // press. The test ID sits on the outer element in both cases.
  return onPress ? (
    <Pressable testID={testID} onPress={onPress} style={styles.box}>
      {content}
    </Pressable>
  ) : (
    <View testID={testID} style={styles.box}>
      {content}
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left by the icons, so that long text wraps and the chevron
 * stays at the right edge.
 */
const useStyles = makeDynamicStyles((theme) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing(1),
    padding: theme.spacing(2),
    borderWidth: 1,
    borderRadius: 12,
    borderColor: DynamicValue(colors.cyan500, colorsDark.cyan500),
    backgroundColor: DynamicValue(colors.cyan50, colorsDark.cyan50),
  },
  text: { flex: 1 },
  title: { color: DynamicValue(colors.cyan900, colorsDark.cyan900) },
  icon: { color: DynamicValue(colors.cyan700, colorsDark.cyan700) },
  chevron: { color: DynamicValue(colors.cyan500, colorsDark.cyan600) },
}));
