/*
 * Provides the shared layout of the onboarding slides: a picture on a panel, and centred text
 * styles to go below it. The picture size also decides how tight the spacing is, so picture and
 * layout shrink together.
 */
import type { ReactNode } from 'react';
import { Dimensions, View, type TextProps } from 'react-native';
import { getResponsiveSize } from '@/components/display';
import { DynamicValue, makeDynamicStyles, makeStyles, surfaces, Typography } from '@/design-system/first';
import { colors, colorsCommon } from '@/design-system/tokens';

/**
 * Both sizes have the same proportions, 325 / 260 = 275 / 220 = 1.25, so an overlay can be scaled
 * by the width alone. Windows narrower than 325 + 48 = 373 get this one.
 */
const SMALL = { width: 260, height: 220 };
const LARGE = { width: 325, height: 275 };

/** The size of the slides' pictures. It depends on the width too, since a tall phone can be narrow. */
export const pictureSize = () =>
  Dimensions.get('window').width < LARGE.width + 48 ? SMALL : getResponsiveSize({ 0: SMALL, 641: LARGE })!;

/** A picture on a panel, with texts below. */
export function Slide({ picture, children }: { picture: ReactNode; children: ReactNode }) {
  // True for the 260 wide picture. The window is read during render, so a new size takes effect at
  // the next render.
  const styles = useStyles({ isSmall: pictureSize().width < 325 });
  return (
    <View style={styles.slide}>
      <View style={styles.panel}>{picture}</View>
      <View style={styles.text}>{children}</View>
    </View>
  );
}

export function Blurb({ children }: { children: ReactNode }) {
  const styles = useTextStyles();
  return (
    <Typography variant="h3" textAlign="center" style={styles.white}>
      {children}
    </Typography>
  );
}

/** Highlighted words. */
export function Emphasis(props: TextProps) {
  // The style comes after the spread props, so a style passed by the caller is replaced.
  const styles = useTextStyles();
  return <Typography variant="h3" {...props} style={styles.emphasis} />;
}

export function Note({ children }: { children: ReactNode }) {
  const styles = useTextStyles();
  return (
    <Typography textAlign="center" style={styles.white}>
      {children}
    </Typography>
  );
}

const useStyles = makeDynamicStyles(({ spacing }, { isSmall }: { isSmall: boolean }) => ({
  slide: {
    gap: spacing(isSmall ? 2 : 3),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(isSmall ? 1 : 2),
  },
  panel: {
    alignItems: 'center',
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingVertical: spacing(isSmall ? 1 : 3),
    borderRadius: 24,
    backgroundColor: DynamicValue<string, string>(colorsCommon.brandWhite, surfaces.card.dark),
  },
  text: { alignItems: 'center', gap: spacing(1), width: '100%', maxWidth: 480, alignSelf: 'center' },
}));

/**
 * These texts sit on the screen's own background, purple or dark grey, rather than on the panel,
 * so they are white in both colour modes.
 */
const useTextStyles = makeStyles(() => ({
  white: { color: colorsCommon.brandWhite },
  emphasis: { color: colors.pink300 },
}));
