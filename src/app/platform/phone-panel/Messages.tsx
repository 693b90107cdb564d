/*
 * Plays push messages and links to the app by changing the phone's state and emitting its events.
 * One message, built from the two fields on each render, serves the buttons that show a
 * notification, and "Data only" sends its link alone.
 */
import { useState } from 'react';
import { Group } from './controls';
import { newPushToken, phone } from './phone';

/** Push messages and links that reach the app from outside. */
export function Messages() {
  const [title, setTitle] = useState('You spent £12.50');
  const [link, setLink] = useState('larkspire://cashback/wallets');
  // An emptied field sends a message without data, not one with an empty link.
  const data = link ? { link } : undefined;
  const message = { notification: { title, body: 'Tap to see your cashback.' }, data };

  const start = () => {
    // Must come before the page loads anew: set() writes the state to session storage, where the
    // restarted app finds it.
    phone.set({ initialMessage: message });
    location.assign('/');
  };
  const tapInBackground = () => {
    // The message has to arrive while the app is away and the tap has to follow its return.
    phone.set({ isAway: true });
    phone.emit('message', message);
    phone.set({ isAway: false });
    phone.emit('openedMessage', message);
  };

  return (
    <Group title="Messages and links">
      <label>
        Title
        <input value={title} onChange={({ target }) => setTitle(target.value)} />
      </label>
      <label>
        Link
        <input value={link} onChange={({ target }) => setLink(target.value)} />
      </label>
      <div className="phone-buttons">
        <button onClick={() => phone.emit('message', message)}>Push message</button>
        <button onClick={() => phone.emit('message', { data })}>Data only</button>
        <button onClick={tapInBackground}>Tapped in background</button>
        <button onClick={start}>Tapped to start</button>
        <button onClick={() => phone.emit('link', link)}>Open link</button>
        <button onClick={() => phone.set({ pushToken: newPushToken() })}>New push token</button>
        <button onClick={() => phone.set({ pushToken: '' })}>No push token</button>
      </div>
    </Group>
  );
}
