/*
 * Lets the customer turn dark mode on or off or leave it to the system. The selected row follows
 * the shared atom, and a press writes to it directly, so there is no step to confirm and other
 * readers of the atom follow at once.
 */
import { DarkModeType, useDarkModeAtom } from '@/core/session/state/appPreferences';
import { BubbleKit } from '@/components/bubble-kit';
import { NavigationContainer } from '@/components/navigation-container';
import { Box } from '@/design-system/second';

const choices = [
  { type: DarkModeType.ON, title: 'On' },
  { type: DarkModeType.OFF, title: 'Off' },
  { type: DarkModeType.SYSTEM, title: 'Use system setting' },
];

export function DarkModeScreen() {
  const [darkMode, setDarkMode] = useDarkModeAtom();
  return (
    <NavigationContainer title="Dark Mode">
      <Box m="$4">
        <BubbleKit.Container.Grouped role="radiogroup" aria-label="Dark Mode">
          {choices.map(({ type, title }) => (
            <BubbleKit.Row.Selection
              key={type}
              title={title}
              selected={type === darkMode}
              onPress={() => setDarkMode(type)}
            />
          ))}
        </BubbleKit.Container.Grouped>
      </Box>
    </NavigationContainer>
  );
}
