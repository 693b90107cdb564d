import { makeStyles, Typography } from '@/design-system/first';

type Props = { children: string | false | undefined; testID?: string };

/** What is wrong with the amount above. The line is always there, so that nothing moves under the finger. */
export function InputProblem({ children, testID }: Props) {
  const styles = useStyles();
  return (
    <Typography variant="small" textAlign="center" aria-live="polite" testID={testID} style={styles.line}>
      {children}
    </Typography>
  );
}

const useStyles = makeStyles(({ input }) => ({ line: { minHeight: 20, color: input.error.text } }));
