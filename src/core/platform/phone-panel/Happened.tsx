import { Group, usePhone } from './controls';

/** Shows what the app has done with the phone, such as dialling or sharing. */
export function Happened() {
  const state = usePhone();
  const facts = {
    'Last dialled': state.lastDialled,
    Clipboard: state.clipboard,
    Shared: state.shared.at(-1),
    Opened: state.opened.at(-1),
    Vibration: state.isVibrating ? 'now' : state.vibrations && `${state.vibrations} so far`,
    Haptic: state.lastHaptic,
    Ratings: state.ratings,
  };
  return (
    <Group title="What the app did">
      <dl>
        {Object.entries(facts).map(([name, value]) => (
          <div key={name}>
            <dt>{name}</dt>
            <dd>{value || '–'}</dd>
          </div>
        ))}
      </dl>
    </Group>
  );
}
