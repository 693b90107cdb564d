/*
 * Lists, in the panel, the traces that the app has left in the phone's state. `Happened` reads the
 * state through `usePhone`, so the lists follow each change, and `Facts` lays out each group as
 * names and values.
 */
import type { ReactNode } from 'react';
import { Group, usePhone } from './controls';

/**
 * A falsy value shows as a dash, which covers an empty string, `undefined` from an empty list and
 * a count of 0.
 */
function Facts({ title, facts }: { title: string; facts: Record<string, ReactNode> }) {
  return (
    <Group title={title}>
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

/** Shows what the app has done with the phone, such as dialling or sharing, and its session in web pages. */
export function Happened() {
  // No session exists until an account page reports one, hence the optional reads below.
  const { pageSession, ...state } = usePhone();
  return (
    <>
      <Facts
        title="What the app did"
        facts={{
          'Last dialled': state.lastDialled,
          Clipboard: state.clipboard,
          Shared: state.shared.at(-1),
          Opened: state.opened.at(-1),
          Vibration: state.isVibrating ? 'now' : state.vibrations && `${state.vibrations} so far`,
          Haptic: state.lastHaptic,
          Ratings: state.ratings,
        }}
      />
      <Facts
        title="Session in the last account page"
        facts={{
          Page: pageSession?.page,
          'By cookie': pageSession?.cookie,
          'By header': pageSession?.header,
          'In its storage': pageSession?.storage,
        }}
      />
    </>
  );
}
