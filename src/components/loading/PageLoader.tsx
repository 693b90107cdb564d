import { makeStyles, Typography } from '@/design-system/first';
import { LoadingAnimation } from './LoadingAnimation';
import { ScreenOverlay } from './ScreenOverlay';

type Props = { title?: string; screenTestID?: string };

export function PageLoader({ title = 'Loading your data...', screenTestID }: Props) {
  const styles = useStyles();
  return (
    <ScreenOverlay testID={screenTestID} role="status">
      <LoadingAnimation />
      {title !== '' && <Typography style={styles.title}>{title}</Typography>}
    </ScreenOverlay>
  );
}

const useStyles = makeStyles((theme) => ({ title: { marginTop: theme.spacing(2) } }));
