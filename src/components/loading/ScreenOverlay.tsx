/*
 * Lays a translucent layer over the parent and centres its children in it. The ref from `useCover`
 * lets the browser version find the elements beside the layer and make them inert.
 */
import { View, type ViewProps } from 'react-native';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { colorsCommon, colorsDark } from '@/design-system/tokens';
import { useCover } from './useCover';

/** A translucent layer that covers its parent and blocks touches and the keyboard. */
export function ScreenOverlay({ style, ...others }: ViewProps) {
  const styles = useStyles();
  return <View ref={useCover()} {...others} style={[styles.layer, style]} />;
}

/**
 * The last two hex digits are the opacity: cc is 204 of 255, or 80%.
 */
const useStyles = makeDynamicStyles(() => ({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: DynamicValue(`${colorsCommon.brandWhite}cc`, `${colorsDark.grey25}b3`),
  },
}));
