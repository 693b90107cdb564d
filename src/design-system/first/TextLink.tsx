/*
 * Draws `Typography` as an underlined link. The caller's style comes after the underline and can
 * override it; `variant` and the other text props pass through.
 */
import { linkKey } from '../keys';
import { makeStyles } from './makeStyles';
import { Typography, type TypographyProps } from './Typography';

/** A link inside a sentence. */
export function TextLink({ style, ...others }: TypographyProps) {
  const styles = useStyles();
  return <Typography role="link" {...linkKey} {...others} style={[styles.link, style]} />;
}

const useStyles = makeStyles(({ textLink }) => ({
  link: { textDecorationLine: 'underline', textDecorationColor: textLink.outline },
}));
