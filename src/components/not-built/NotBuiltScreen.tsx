import { Button, StyleSheet, Text, View } from 'react-native';
import { useNavigation } from '@/app/navigation';

/** Stands in for a screen that is still to be built. */
export function NotBuiltScreen() {
  const { canGoBack, goBack } = useNavigation();
  return (
    <View style={styles.screen}>
      <Text style={styles.text}>This page isn't ready yet.</Text>
      {canGoBack() && <Button title="Go back" onPress={goBack} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { fontSize: 18, textAlign: 'center' },
});
