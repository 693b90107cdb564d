import { makeStyles, Typography } from '@/design-system/first';

type Props = { children: string | false | undefined; testID?: string };

/** The error message below an amount. Its line is always there, so that the layout doesn't jump. */
export function InputProblem({ children, testID }: Props) {
  const styles = useStyles();
  return (
    <Typography variant="small" textAlign="center" aria-live="polite" testID={testID} style={styles.line}>
      {children}
    </Typography>
  );
}

const useStyles = makeStyles(({ input }) => ({ line: { minHeight: 20, color: input.error.text } }));
