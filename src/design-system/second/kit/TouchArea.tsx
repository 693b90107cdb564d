import { StyleSheet, View } from 'react-native';

/** Enlarges the touch area of a small control to 44 by 44 points. */
export const TouchArea = () => <View style={styles.area} />;

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
