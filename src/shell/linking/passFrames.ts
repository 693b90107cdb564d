/**
 * Pages that a customer opens inside a frame, such as the login's, leave entries in the browser's history, even once
 * the frame has closed. A step back to such an entry changes nothing, and the address stays that of a closed screen.
 * This makes `history.go` count only the app's own entries, in browsers that can tell them apart.
 */
export function passFrames() {
  const { navigation } = window;
  const go = history.go.bind(history);
  history.go = (steps = 0) => {
    const place = navigation?.currentEntry?.index;
    const entry = place === undefined || steps === 0 ? undefined : navigation.entries()[place + steps];
    if (!entry) {
      go(steps);
      return;
    }
    const { committed, finished } = navigation.traverseTo(entry.key);
    // A newer move may interrupt this one.
    for (const end of [committed, finished]) end?.catch(() => {});
  };
}
