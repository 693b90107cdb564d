/*
 * Ties form controls to fields of the phone's state by name. A control shows the field's present
 * value and writes changes with `phone.set`, which calls the watchers and so renders each
 * component that uses `usePhone`.
 */
import { useSyncExternalStore, type ReactNode } from 'react';
import { phone, type PhoneState } from './phone';

/**
 * Works because `phone.set` replaces the state object. If a field were changed in place, React
 * would see the same object and skip the render.
 */
export const usePhone = () => useSyncExternalStore(phone.watch, () => phone.state);

/**
 * The names of the fields whose type fits `Value`: `Named<boolean>` has `isOffline` but not `os`.
 */
type Named<Value> = {
  [Name in keyof PhoneState]: PhoneState[Name] extends Value ? Name : never;
}[keyof PhoneState];

type ChoiceProps<Name extends Named<string>> = {
  name: Name;
  label: string;
  options: Record<PhoneState[Name], string>;
  onChange?: () => void;
};

export function Choice<Name extends Named<string>>({ name, label, options, onChange }: ChoiceProps<Name>) {
  const state = usePhone();
  return (
    <label>
      {label}
      <select
        value={state[name]}
        onChange={({ target }) => {
          // Stored before `onChange` runs, so a handler that reloads the page finds the new value
          // in the session storage.
          phone.set({ [name]: target.value });
          onChange?.();
        }}
      >
        {Object.entries<string>(options).map(([value, text]) => (
          <option key={value} value={value}>
            {text}
          </option>
        ))}
      </select>
    </label>
  );
}

export function Switch({ name, label }: { name: Named<boolean>; label: string }) {
  const state = usePhone();
  return (
    <label>
      {label}
      <input
        type="checkbox"
        checked={state[name]}
        onChange={({ target }) => phone.set({ [name]: target.checked })}
      />
    </label>
  );
}

export function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <fieldset>
      <legend>{title}</legend>
      {children}
    </fieldset>
  );
}
