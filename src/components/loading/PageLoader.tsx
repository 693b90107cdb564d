/*
 * Covers its parent with the loading animation, a title and optional further elements. The same
 * title is shown and handed to the announcement, so what is seen and what is announced can't
 * differ.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { makeStyles, Typography } from '@/design-system/first';
import { useProgressAnnouncement } from '@/design-system/LiveText';
import { LoadingAnimation } from './LoadingAnimation';
import { ScreenOverlay } from './ScreenOverlay';

type Props = {
  /** An empty title shows the animation alone. */
  title?: string;
  screenTestID?: string;
  /** Elements below the title, such as a link. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * The default stands in only for an undefined title. An empty string stays empty and leaves out
 * the text below.
 */
export function PageLoader({ title = 'Loading your data...', screenTestID, children, style }: Props) {
  const styles = useStyles();
  useProgressAnnouncement(title);
  return (
    <ScreenOverlay testID={screenTestID} role="status" style={[styles.overlay, style]}>
      <LoadingAnimation />
      {title !== '' && (
        <Typography textAlign="center" style={styles.title}>
          {title}
        </Typography>
      )}
      {children}
    </ScreenOverlay>
  );
}

const useStyles = makeStyles((theme) => ({
  overlay: { paddingHorizontal: theme.spacing(2) },
  title: { marginTop: theme.spacing(2) },
}));
