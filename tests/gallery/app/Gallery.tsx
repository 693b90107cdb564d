/*
 * Shows a list of choices next to a frame with the chosen section. Section and width are state of
 * this component, while the colour mode is the app's own preference. Section and mode go into the
 * frame's address, so changing either loads the frame anew. The width only resizes it.
 */
import { useAtom } from 'jotai';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { darkModeAtom, DarkModeType } from '@/core/session/state/appPreferences';
import { useColorModeValue } from '@/design-system/mode/colorMode';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { sectionNames } from './sections';

const WIDTHS = [320, 390, 430, 768];

/** The list of sections beside a phone that shows the chosen one. */
export function Gallery() {
  // Only the setter is needed. The mode in effect is read by `useColorModeValue` below.
  const [, setDarkMode] = useAtom(darkModeAtom);
  const [name, setName] = useState(sectionNames[0]);
  // One of `WIDTHS`, so that a width is marked as chosen from the start.
  const [width, setWidth] = useState(390);
  const mode = useColorModeValue();
  // The first choice is labelled with the current mode, and a press switches to the other one.
  const isDark = mode === 'dark';

  return (
    <View style={[styles.page, { backgroundColor: (isDark ? colorsDark : colors).grey100 }]}>
      <View style={styles.list}>
        <Choice
          label={isDark ? 'Dark' : 'Light'}
          onPress={() => setDarkMode(isDark ? DarkModeType.OFF : DarkModeType.ON)}
        />
        <View style={styles.widths}>
          {WIDTHS.map((item) => (
            <Choice key={item} label={`${item}`} isChosen={item === width} onPress={() => setWidth(item)} />
          ))}
        </View>
        {sectionNames.map((item) => (
          <Choice key={item} label={item} isChosen={item === name} onPress={() => setName(item)} />
        ))}
      </View>
      {/* A frame has a window of its own, so components that ask for the window's width get the phone's. */}
      {/* oxlint-disable-next-line react/iframe-missing-sandbox -- it is this very page */}
      <iframe
        title={name}
        src={`?section=${name}&mode=${mode}`}
        style={{ width, height: 844, border: 0, borderRadius: 24 }}
      />
    </View>
  );
}

/**
 * Without `isChosen` the label stays plain, as for the mode's choice, which is a switch and not
 * one of several options.
 */
function Choice({ label, isChosen, onPress }: { label: string; isChosen?: boolean; onPress: () => void }) {
  // The gallery's own labels follow the mode too, since the page behind them changes its
  // background with it.
  const isDark = useColorModeValue() === 'dark';
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.choice}>
      <Text
        style={[
          styles.label,
          { color: isDark ? colorsCommon.brandWhite : colorsCommon.brandMidnight },
          isChosen && styles.chosen,
        ]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexDirection: 'row', gap: 32, padding: 32 },
  list: { width: 200 },
  widths: { flexDirection: 'row', gap: 16, marginBottom: 16 },
  choice: { paddingVertical: 8 },
  label: { fontFamily: 'system-ui', fontSize: 14 },
  chosen: { fontWeight: '700', textDecorationLine: 'underline' },
});
