/*
 * Holds the text being typed and passes it on after a pause of 600 ms, so that a search doesn't
 * start at each letter. Cancel skips the pause.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, LayoutAnimation, View } from 'react-native';
import { useReducedMotion } from '@/components/display';
import { Button, makeStyles, TextInput } from '@/design-system/first';
import { SearchIcon } from '@/design-system/icons';

const PAUSE = 600;

/** Sends the search text when the customer stops typing. */
export function HelpSearchInput({ sendSearchText }: { sendSearchText: (text: string) => void }) {
  const styles = useStyles();
  const isMotionReduced = useReducedMotion();
  const [text, setText] = useState('');
  const [isActive, setActive] = useState(false);
  // Calls the newest callback without making it a dependency, so a render of the parent doesn't
  // restart the timer.
  const send = useEffectEvent(sendSearchText);
  useEffect(() => {
    const timer = setTimeout(() => send(text), PAUSE);
    // A new letter within the pause cancels the earlier timer, so typing “bill” quickly sends one
    // text.
    return () => clearTimeout(timer);
  }, [text]);

  const activate = (willBeActive: boolean) => {
    // Without this check, an animation would be set up with no change of the row to use it.
    if (willBeActive === isActive) return;
    if (!isMotionReduced)
      LayoutAnimation.configureNext(LayoutAnimation.create(250, 'easeInEaseOut', 'opacity'));
    setActive(willBeActive);
  };
  const cancel = () => {
    setText('');
    // Sent directly, because the timer would leave the old results on the screen for another 600
    // ms.
    sendSearchText('');
    activate(false);
    Keyboard.dismiss();
  };
  return (
    <View style={styles.row}>
      <TextInput
        testID="support-search"
        aria-label="Search the help"
        style={styles.field}
        placeholder="Ask us a question..."
        autoCapitalize="none"
        inputMode="search"
        returnKeyType="search"
        left={<SearchIcon />}
        value={text}
        onChangeText={setText}
        onFocus={() => activate(true)}
        onBlur={() => activate(text !== '')}
      />
      {isActive && (
        <Button mode="text" size="small" tabIndex={text === '' ? -1 : 0} onPress={cancel}>
          Cancel
        </Button>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  field: { flex: 1 },
}));
