/*
 * Edits one register's digits in the shared form and judges them once they have settled, that is,
 * after a pause in typing or on leaving the field. Until then a loader stands in for any error or
 * warning. What the check finds is both shown and, while entering, reported to analytics. On
 * confirmation the digits are plain text, but a warning still appears.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { now } from '@/core/platform/clock';
import { useDebounce } from '@/components/hooks';
import { Loader, TextInput, Typography } from '@/design-system/first';
import { useMeterReadServiceEntity, useTrackMeterReadValidationDisplayed } from '../analytics';
import type { EnergyMRMeter } from '../meters/meterRules';
import { useSubmitReadingForm } from '../state';
import {
  checkReading,
  getMeterLabelText,
  type MappedRegister,
  parseReadingValueLength,
  readingErrors,
} from './readingRules';

import { WarningAlert } from './WarningAlert';

/**
 * The title is also the description sent to analytics, so rewording it changes the events.
 */
const warning = {
  title: 'Reading is lower than expected',
  content: 'It looks like your meter reading is lower than expected. Are you sure you want to continue?',
};

type Props = { register: MappedRegister; meter: EnergyMRMeter; isSendingForm: boolean; isFirst: boolean };

/** The field for the digits of one register. It is checked when the customer stops typing or leaves it. */
export function EnterMeterReadingField({ register, meter, isSendingForm, isFirst }: Props) {
  const [{ values }, setForm] = useSubmitReadingForm();
  const { id, noOfDials, value } = register;
  // A register without digits has no entry in the form, and is treated as empty text.
  const digits = values[id] ?? '';
  // Holds the digits as they were on leaving the field, not a mere flag, so it stops matching as
  // soon as the digits differ.
  const [leftWith, setLeftWith] = useState<string>();
  // Typing 123 quickly leaves the debounced value behind, so nothing is judged until 1.5 seconds
  // pass. Leaving the field with 123 settles it at once.
  const isSettled = useDebounce(digits, 1500) === digits || leftWith === digits;
  const { error, hasWarning } = isSettled ? checkReading(meter, register, digits) : {};
  useValidationEvents({ register, digits, error, hasWarning, isReporting: !isSendingForm });

  const change = (text: string) => {
    // Refused text leaves the form untouched, so the field keeps its old digits. With 5 dials,
    // both 12a and 123456 are refused whole rather than trimmed. Empty text passes, which lets the
    // customer clear the field.
    if (!/^\d*$/.test(text) || text.length > noOfDials) return;
    setLeftWith(undefined);
    // Clearing a field removes its entry, because EnterReadingScreen counts entries to tell
    // whether a reading is unfinished. Each edit also renews the date, which sending uses if it is
    // less than a day old.
    setForm((form) => {
      const { [id]: _, ...others } = form.values;
      return { readingDate: now(), values: text ? { ...others, [id]: text } : others };
    });
  };
  return (
    <>
      {isSendingForm ? (
        <Typography variant="h4">{digits}</Typography>
      ) : (
        <TextInput
          testID={`reading-${id}`}
          aria-label={getMeterLabelText(meter, register)}
          inputMode="numeric"
          autoComplete="off"
          autoFocus={isFirst && digits === ''}
          value={digits}
          onChangeText={change}
          onBlur={() => setLeftWith(digits)}
          error={error && readingErrors[error]}
          success={isSettled && digits.length === noOfDials}
          right={!isSettled && <Loader size={16} />}
          placeholder={value && parseReadingValueLength(value, noOfDials)}
        />
      )}
      {hasWarning && <WarningAlert {...warning} />}
    </>
  );
}

/**
 * Takes the result type from checkReading itself, so a new kind of error reaches the events
 * without a second list.
 */
type Shown = ReturnType<typeof checkReading> & {
  register: MappedRegister;
  digits: string;
  isReporting: boolean;
};

/** Sends analytics events for the errors and warnings that the customer sees. */
function useValidationEvents({ register, digits, error, hasWarning, isReporting }: Shown) {
  const track = useTrackMeterReadValidationDisplayed();
  const getService = useMeterReadServiceEntity();
  // Reads the newest digits and register when it runs, though the effect below doesn't depend on
  // them.
  const report = useEffectEvent((shown: typeof error, hasWarningNow: typeof hasWarning) => {
    // The confirmation repeats the same check on the same digits, so reporting there would count a
    // message twice.
    if (!isReporting) return;
    const about = { register_name: register.label ?? '', read_value: digits };
    const contexts = { contexts: [getService()] };
    if (shown) {
      track(
        {
          error_type: shown,
          error_description: readingErrors[shown],
          last_read_value: register.actualValue,
          ...about,
        },
        contexts,
      );
    }
    // Separate from the error above, so both can be sent in one run. This one reports the
    // register's value, which may be an estimate, where the error reports the last actual reading.
    if (hasWarningNow) {
      track(
        {
          error_type: 'VALIDATION_FAILURE_READ_TOO_LOW',
          error_description: warning.title,
          last_read_value: register.value,
          ...about,
        },
        contexts,
      );
    }
  });
  // Depends on the messages alone, so that further digits don't send the event again.
  useEffect(() => report(error, hasWarning), [error, hasWarning]);
}
