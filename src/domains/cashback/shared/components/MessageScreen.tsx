import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { AnimatedScrollView, ResponsiveImage } from '@/components/display';
import { SafePage } from '@/components/navigation-container';
import { column } from '@/design-system/column';
import { makeStyles, Typography } from '@/design-system/first';
import { useAnnouncement } from '@/design-system/LiveText';

type Image = ComponentProps<typeof ResponsiveImage>;

const SIZES = { 0: { width: 103, height: 100 }, 641: { width: 155, height: 150 } };

type Props = {
  testID?: string;
  picture?: Image['source'];
  sizes?: Image['sizes'];
  title: string;
  /** A sentence, or whatever else stands below the title. */
  text: ReactNode;
  /** The buttons, where the thumb is. */
  children?: ReactNode;
};

/** A screen with one thing to say: a picture, a title and a text above what can be done next. */
export function MessageScreen({ testID, picture, sizes = SIZES, title, text, children }: Props) {
  const styles = useStyles();
  useAnnouncement(typeof text === 'string' ? `${title}. ${text}` : title);
  return (
    <SafePage testID={testID} style={styles.screen}>
      <AnimatedScrollView alwaysBounceVertical={false} contentContainerStyle={styles.page}>
        {picture && <ResponsiveImage source={picture} sizes={sizes} />}
        <Typography variant="h3" role="heading" textAlign="center" style={styles.title}>
          {title}
        </Typography>
        {typeof text === 'string' ? <Typography textAlign="center">{text}</Typography> : text}
      </AnimatedScrollView>
      {children && <View style={styles.actions}>{children}</View>}
    </SafePage>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.surface },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    ...column,
    padding: spacing(3),
  },
  title: { marginTop: spacing(2) },
  actions: {
    gap: spacing(1),
    ...column,
    padding: spacing(2),
    paddingTop: spacing(1),
  },
}));
