/*
 * Shows a short highlighted line in a colour that suits its type and the light or dark theme.
 */
import { brand, makeStyles, palette, Typography, useTheme } from '@/design-system/first';

/**
 * SUCCESS is 0 and so falsy. Status compares the type with undefined for that reason; a truthiness
 * test would give a success the plain body colour.
 */
export enum StatusTypes {
  SUCCESS,
  ERROR,
}

/** The status below a detail, such as "Verified". */
export function Status({ label, type }: { label: string; type?: StatusTypes }) {
  const styles = useStyles();
  const { dark, input, typography } = useTheme();
  const colors = {
    [StatusTypes.SUCCESS]: dark ? palette.apple : brand.messaging.success,
    [StatusTypes.ERROR]: dark ? input.error.text : brand.messaging.alert,
  };
  return (
    <Typography
      variant="bodyHighlight"
      style={[styles.status, { color: type === undefined ? typography.body : colors[type] }]}
    >
      {label}
    </Typography>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ status: { marginTop: spacing(2) } }));
