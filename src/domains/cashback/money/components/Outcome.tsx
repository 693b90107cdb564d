import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles, Typography } from '@/design-system/first';
import { useAnnouncement } from '@/design-system/LiveText';

type Props = { picture: ReactNode; title: string; children?: ReactNode };

/** The result of an action: a picture, a title and an explanation. Screen readers announce the title. */
export function Outcome({ picture, title, children }: Props) {
  const styles = useStyles();
  useAnnouncement(title);
  return (
    <View style={styles.outcome}>
      {picture}
      <Typography variant="h3" role="heading" textAlign="center">
        {title}
      </Typography>
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  outcome: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    paddingVertical: spacing(2),
  },
}));
