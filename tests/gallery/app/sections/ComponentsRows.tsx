/*
 * Shows the list rows in their containers: rows that lead somewhere, a pressed one, notifications,
 * choices and switches. One group of choices and one switch keep their state here; the remaining
 * rows show fixed states.
 */
import { useState } from 'react';
import { GroupedListContainer, SpacedListContainer } from '@/components/list-kit';
import { NavigateRow, Notification, SelectionRow, TextRow, ToggleRow, TYPE } from '@/components/rows';
import { BillIcon, HeadsetIcon, PaymentIcon, UserMediumIcon } from '@/design-system/icons';
import { Sample } from '../Sample';

/**
 * Lets a row be drawn as pressable although nothing follows from the press.
 */
const press = () => {};

export function ComponentsRows() {
  // Drives `Push notifications` only. The other switches get fixed props and an empty handler, so
  // this component never changes them.
  const [isOn, setIsOn] = useState(true);
  // The place of the chosen option, not its title: 0 is `By email`, 1 is `In the post`. Holding a
  // single place keeps exactly one of the two selected.
  const [choice, setChoice] = useState(0);
  // The very long name and email address show what a row does when its text doesn't fit. The
  // notifications are made from the values of `TYPE`, each titled with its own value, so a new
  // type appears by itself; the extra one at the end has no `onPress`, to show the row without a
  // chevron. `testOnly_pressed` is spread in so that it passes the type check even if the row's
  // props don't declare it.
  return (
    <>
      <Sample title="Rows that lead somewhere">
        <GroupedListContainer topSeparator bottomSeparator>
          <NavigateRow
            icon={BillIcon}
            title="Bills"
            subtitle="Your next bill comes on 4 May"
            onPress={press}
          />
          <NavigateRow icon={PaymentIcon} title="Payment methods" onPress={press} />
          <NavigateRow
            icon={UserMediumIcon}
            title="Mrs Wilhelmina Featherstonehaugh-Cholmondeley"
            subtitle="wilhelmina.featherstonehaugh-cholmondeley@a-rather-long-name.example.co.uk"
            onPress={press}
          />
          <NavigateRow
            icon={HeadsetIcon}
            title="Can't be pressed"
            subtitle="Disabled"
            disabled
            onPress={press}
          />
          <NavigateRow title="Loading" subtitle="Fetching your details" isLoading onPress={press} />
          <TextRow title="Account number" subtitle="4007 1234" />
        </GroupedListContainer>
      </Sample>
      <Sample title="Pressed">
        <NavigateRow icon={BillIcon} title="Bills" onPress={press} {...{ testOnly_pressed: true }} />
      </Sample>
      <Sample title="Notifications">
        <SpacedListContainer>
          {Object.values(TYPE).map((type) => (
            <Notification
              key={type}
              type={type}
              title={type}
              subtitle="Simplify your payments by setting up a Direct Debit today."
              onPress={press}
            />
          ))}
          <Notification type={TYPE.INFORMATION} subtitle="Without a press there is no chevron." />
        </SpacedListContainer>
      </Sample>
      <Sample title="Choices and switches">
        <GroupedListContainer title="Billing" role="radiogroup">
          {['By email', 'In the post'].map((title, place) => (
            <SelectionRow
              key={title}
              title={title}
              selected={place === choice}
              onPress={() => setChoice(place)}
            />
          ))}
        </GroupedListContainer>
        <GroupedListContainer title="Messages">
          <ToggleRow title="Push notifications" checked={isOn} onPress={() => setIsOn(!isOn)} />
          <ToggleRow
            title="Marketing preferences"
            subtitle="When turned on we’ll keep in touch about how you could save more time and money."
            onPress={press}
          />
          <ToggleRow title="Disabled" checked disabled onPress={press} />
          <ToggleRow title="Saving" checked isLoading onPress={press} />
        </GroupedListContainer>
      </Sample>
    </>
  );
}
