import type { ComponentProps, ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { column } from '@/design-system/column';
import { makeStyles, Typography } from '@/design-system/first';
import { useAnnouncement } from '@/design-system/LiveText';
import { Heading, Text } from '@/design-system/second';
import { ResponsiveImage } from '../display/ResponsiveImage';
import { SafePage } from '../navigation-container/SafePage';
import { ScrollView } from '../navigation-container/ScrollView';

type Image = ComponentProps<typeof ResponsiveImage>;

const SIZES = { 0: { width: 103, height: 100 }, 641: { width: 155, height: 150 } };

type Props = {
  testID?: string;
  picture?: Image['source'];
  sizes?: Image['sizes'];
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  /** A sentence, or any elements below the title. */
  text: ReactNode;
  /** The buttons. They stay in sight while the rest scrolls. */
  children?: ReactNode;
  /** The design kit of the title and the text. */
  kit?: 'first' | 'second';
  /** Sets one wide margin around the page, the buttons included. */
  isSpacious?: boolean;
  /** Makes browsers read the message out when the page appears. Phones always do. */
  isAlert?: boolean;
};

/** A screen with a single message: picture, title and text in the middle, buttons at the lower edge. */
export function MessageScreen({
  testID,
  picture,
  sizes = SIZES,
  title,
  titleStyle,
  text,
  children,
  kit = 'first',
  isSpacious = false,
  isAlert = false,
}: Props) {
  const styles = useStyles({ isSpacious });
  const heading = { children: title, style: [styles.title, titleStyle] };
  const Body = kit === 'first' ? Typography : Text;
  useAnnouncement(typeof text === 'string' ? `${title}. ${text}` : title);
  return (
    <SafePage testID={testID} style={styles.screen}>
      <ScrollView
        role={isAlert ? 'alert' : undefined}
        alwaysBounceVertical={false}
        contentContainerStyle={styles.message}
      >
        {picture && <ResponsiveImage source={picture} sizes={sizes} />}
        {kit === 'first' ? (
          <Typography variant="h3" role="heading" {...heading} />
        ) : (
          <Heading size="h3" {...heading} />
        )}
        {typeof text === 'string' ? <Body style={styles.text}>{text}</Body> : text}
      </ScrollView>
      {children && <View style={styles.actions}>{children}</View>}
    </SafePage>
  );
}

const useStyles = makeStyles(({ colors, spacing }, { isSpacious }: { isSpacious: boolean }) => ({
  screen: { flex: 1, padding: isSpacious ? spacing(3) : 0, backgroundColor: colors.surface },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    ...column,
    padding: isSpacious ? 0 : spacing(3),
  },
  title: { marginTop: spacing(isSpacious ? 3 : 2), textAlign: 'center' },
  text: { textAlign: 'center' },
  actions: {
    gap: spacing(1),
    ...column,
    ...(!isSpacious && { padding: spacing(2), paddingTop: spacing(1) }),
  },
}));
