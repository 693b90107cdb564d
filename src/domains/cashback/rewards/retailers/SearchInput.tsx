/*
 * Provides the search field and a link that looks just like it. Both use the same placeholder,
 * icon and field style, so that a press on the link seems to put the cursor into the field when
 * the search opens.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton, Loader, makeStyles, Pressable, TextInput } from '@/design-system/first';
import { CloseMediumIcon, SearchIcon } from '@/design-system/icons';

const PLACEHOLDER = 'Search Retail Partners...';

export const TEST = {
  LINK: 'cashback-retailers-search-link',
  FIELD: 'cashback-retailers-search',
  CLEAR: 'cashback-retailers-search-clear',
};

type Props = { text: string; onChangeText: (text: string) => void; loading: boolean };

/**
 * Keeps no text of its own: the parent must pass back what onChangeText reports. Clearing takes
 * the same path, with an empty text. The loader has the size of the icon it replaces, 24 by 24, so
 * the text doesn't move.
 */
export function SearchInput({ text, onChangeText, loading }: Props) {
  const styles = useStyles();
  return (
    <TextInput
      autoFocus
      data-test={TEST.FIELD}
      value={text}
      onChangeText={onChangeText}
      aria-label="Search Retail Partners"
      placeholder={PLACEHOLDER}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="search"
      left={loading ? <Loader style={styles.glyph} /> : <SearchIcon size={24} />}
      right={
        text.trim() !== '' && (
          <View style={styles.clear}>
            <IconButton
              icon={CloseMediumIcon}
              label="Clear"
              testID={TEST.CLEAR}
              onPress={() => onChangeText('')}
            />
          </View>
        )
      }
      style={styles.field}
    />
  );
}

/** Looks like the search field. A press opens the search. */
export function SearchLink({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  // The imitation can't be edited, focused by tab or pressed, and is hidden from screen readers.
  // The Pressable that covers it is thus the single target and carries the label.
  return (
    <View style={styles.stretch}>
      <View aria-hidden style={styles.link}>
        <TextInput
          editable={false}
          tabIndex={-1}
          placeholder={PLACEHOLDER}
          left={<SearchIcon size={24} />}
          style={styles.field}
        />
      </View>
      <Pressable
        testID={TEST.LINK}
        aria-label="Search Retail Partners"
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  field: { paddingHorizontal: theme.spacing(2), paddingBottom: theme.spacing(1) },
  // Keeps the button from making the field higher.
  clear: { margin: -10 },
  glyph: { width: 24, height: 24 },
  stretch: { width: '100%' },
  link: { pointerEvents: 'none' },
}));
