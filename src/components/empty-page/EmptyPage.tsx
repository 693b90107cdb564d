import type { ComponentType, ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { makeStyles, Typography } from '@/design-system/first';
import { EmptyIllustration } from '@/design-system/illustrations';

type Props = Pick<ViewProps, 'testID' | 'aria-live'> & {
  picture?: ComponentType<{ width: number; height: number }>;
  title?: string;
  children: string | readonly string[];
  /** A link or button below the text. */
  action?: ReactNode;
};

/** The content of a page or list that has nothing to show: a picture, and what the customer should know. */
export function EmptyPage({
  picture: Picture = EmptyIllustration,
  title,
  children,
  action,
  ...others
}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.area} {...others}>
      <Picture width={200} height={150} />
      {title && (
        <Typography variant="h4" role="heading" textAlign="center">
          {title}
        </Typography>
      )}
      <Typography textAlign="center" style={styles.text}>
        {children}
      </Typography>
      {action}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(3),
    paddingVertical: spacing(6),
  },
  text: { maxWidth: 300 },
}));
