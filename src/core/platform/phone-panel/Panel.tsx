/*
 * Draws the phone's controls over the app and lets a person work them. The controls write to the
 * shared `phone` store and the components read it back through `usePhone`, so a change made by the
 * app or a test shows here too. The cover for a phone that is away depends on `isAway` alone,
 * whether or not the panel is open. `showPanel` puts it all on the page.
 */
import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import { Choice, Group, Switch, usePhone } from './controls';
import { Happened } from './Happened';
import { Messages } from './Messages';
import { phone } from './phone';
import { playSecondRoot } from './secondRoot';
import { STYLE } from './phonePanelStyle';
import { Wallets } from './Wallets';

/**
 * Needs a label for each permission status, as `Choice` takes a full record. 'denied' reads as not
 * asked yet because a notification request still opens the question in that state, while 'blocked'
 * is returned without asking.
 */
const PERMISSIONS = {
  granted: 'Allowed',
  denied: 'Not asked yet',
  blocked: 'Blocked',
  unavailable: 'Not on this phone',
};

/** Covers the app while it is in the background, like another app. */
function Elsewhere() {
  const { tray } = usePhone();
  // The newest message comes first, so keys count from the end and stay with their messages when
  // another arrives: of two messages the older has key 1 and the newer 2, and a third gets 3. The
  // message object itself is handed back, as `tapNotification` removes it from the tray by
  // identity.
  return (
    <div className="phone-elsewhere">
      <p>The app is in the background.</p>
      {tray.map((message, place) => (
        <button key={tray.length - place} onClick={() => phone.tapNotification(message)}>
          <strong>{message.notification?.title}</strong> {message.notification?.body}
        </button>
      ))}
      <button onClick={() => phone.set({ isAway: false })}>Return to the app</button>
    </div>
  );
}

/**
 * "Leave and return" doesn't wait: with 6 in the field and 10 minutes already skipped,
 * `skippedMinutes` becomes 16 at once. "Leave" only sets `isAway`, so the cover stays until
 * something clears it.
 */
function Leaving() {
  // An emptied number field gives NaN, which the handler below turns into 0. Otherwise NaN would
  // be added to `skippedMinutes`, and each later sum would be NaN as well.
  const [minutes, setMinutes] = useState(6);
  return (
    <Group title="Background">
      <label>
        Minutes away
        <input
          type="number"
          min={0}
          value={minutes}
          onChange={({ target }) => setMinutes(target.valueAsNumber || 0)}
        />
      </label>
      <div className="phone-buttons">
        <button onClick={() => phone.leaveFor(minutes)}>Leave and return</button>
        <button onClick={() => phone.set({ isAway: true })}>Leave</button>
        <button onClick={phone.pressBack}>Back key</button>
      </div>
      <Switch name="isInterrupted" label="App switcher or call in front" />
    </Group>
  );
}

function Panel() {
  // Kept in the component and not in the phone's state, so a reload closes the panel while the
  // chosen settings remain.
  const [isOpen, setOpen] = useState(false);
  const { isAway } = usePhone();
  return (
    <div className="phone-panel">
      <style>{STYLE}</style>
      {isAway && <Elsewhere />}
      <button
        className="phone-handle"
        aria-label="Phone"
        aria-expanded={isOpen}
        title="The phone that this browser plays"
        onClick={() => setOpen(!isOpen)}
      />
      {isOpen && (
        <section aria-label="Phone">
          <header>
            <h2>Phone</h2>
            <button onClick={phone.reset}>Reset</button>
            <button onClick={() => setOpen(false)}>Close</button>
          </header>
          <Group title="Phone">
            <Choice
              name="os"
              label="System"
              options={{ android: 'Android', ios: 'iOS' }}
              // The app reads the system only at its start.
              onChange={() => location.reload()}
            />
            <Switch name="isOffline" label="Offline" />
          </Group>
          <Leaving />
          <Group title="Unlocking">
            <Choice
              name="deviceLock"
              label="Set up"
              options={{ fingerprint: 'Fingerprint', face: 'Face', pin: 'PIN', none: 'Nothing' }}
            />
            <Choice
              name="devicePrompt"
              label="When asked"
              options={{
                ask: 'Ask me',
                accepted: 'Accept',
                refused: 'Refuse',
                cancelled: 'Cancel',
                broken: 'Break',
              }}
            />
          </Group>
          <Group title="Permissions">
            <Choice name="notifications" label="Notifications" options={PERMISSIONS} />
            <Choice name="camera" label="Camera" options={PERMISSIONS} />
          </Group>
          <Messages />
          <Wallets />
          <Group title="Broken or missing">
            <Choice name="torch" label="Torch" options={{ off: 'Off', on: 'On', broken: 'Broken' }} />
            <Switch name="isSharingBroken" label="Share sheet" />
            <Switch name="isFilePickerBroken" label="File picker" />
            <Switch name="isDiallerMissing" label="Dialler" />
            <Switch name="isInboxMissing" label="E-mail app" />
            <Switch name="isStoreMissing" label="App store" />
          </Group>
          <Happened />
        </section>
      )}
    </div>
  );
}

/**
 * Gives the panel an element and a React root of its own, apart from the app's tree. Each call
 * adds another panel, so call it once per page load.
 */
export function showPanel() {
  const place = document.createElement('div');
  document.body.append(place);
  createRoot(place).render(<Panel />);
  playSecondRoot();
}
