/*
 * Shows checkboxes, radio buttons and radio cards, alone and in groups. The state lives in the
 * section: a group gets the chosen value and a setter, and its items carry just their own value.
 * Choice and Card are two layouts around the same Radio, so both work only inside a RadioGroup
 * that holds the selection. Some items have fixed values or no handler, to show states that can't
 * be changed.
 */
import { useState } from 'react';
import {
  Box,
  Checkbox,
  CheckboxGroup,
  Heading,
  Radio,
  RadioGroup,
  RadioIcon,
  RadioIndicator,
  RadioLabel,
  Text,
  VStack,
} from '@/design-system/second';
import { Sample } from '../Sample';

export function SecondChoices() {
  const [isSaved, setSaved] = useState(true);
  // A checkbox group holds a list of the ticked values, while a radio group holds a single string.
  // Here Energy starts ticked and Broadband does not.
  const [topics, setTopics] = useState(['energy']);
  // Must equal the value of one of the choices for that choice to start selected.
  const [account, setAccount] = useState('current');
  // Feeds the group's value and also each card's isChosen, so the selected radio and the coloured
  // border can't drift apart.
  const [method, setMethod] = useState('bank');

  return (
    <>
      <Sample title="Checkbox">
        <VStack space="lg">
          <Checkbox checked={isSaved} onChange={setSaved} label="Save selected card for further payments" />
          <Checkbox label="Not ticked" />
          <Checkbox disabled label="Disabled" />
          <Checkbox disabled checked label="Disabled and ticked" />
        </VStack>
      </Sample>
      <Sample title="Checkbox group">
        <CheckboxGroup value={topics} onChange={setTopics}>
          <Checkbox value="energy" label="Energy" />
          <Checkbox value="broadband" label="Broadband" />
        </CheckboxGroup>
      </Sample>
      <Sample title="Radio buttons">
        <RadioGroup value={account} onChange={setAccount} aria-label="Account" gap="$4">
          <Choice value="current" label="Current account" />
          <Choice value="savings" label="Savings account" />
          <Choice value="joint" label="Disabled" disabled />
        </RadioGroup>
        <RadioGroup value="only" onChange={() => {}} aria-label="Disabled" mt="$4">
          <Choice value="only" label="Disabled and chosen" disabled />
        </RadioGroup>
      </Sample>
      <Sample title="Radio cards">
        <RadioGroup value={method} onChange={setMethod} aria-label="Top-up method" gap="$4">
          <Card
            value="bank"
            title="Instant bank transfer"
            text="Unlimited free top-ups"
            isChosen={method === 'bank'}
          />
          <Card
            value="card"
            title="Debit card"
            text="5 free top-ups per month"
            isChosen={method === 'card'}
          />
        </RadioGroup>
      </Sample>
    </>
  );
}

/**
 * Takes the label out and hands the rest, value and disabled, to Radio, so the label is shown as
 * content and not passed on as a prop.
 */
function Choice({ label, ...props }: { value: string; label: string; disabled?: boolean }) {
  return (
    <Radio {...props}>
      <RadioIndicator>
        <RadioIcon />
      </RadioIndicator>
      <RadioLabel>{label}</RadioLabel>
    </Radio>
  );
}

function Card({
  value,
  title,
  text,
  isChosen,
}: {
  value: string;
  title: string;
  text: string;
  /**
   * Colours the border and nothing else; the radio's own mark follows the group's value. A caller
   * therefore has to compare with that same value: with method `bank`, the first card gets
   * `$cyan500` and the second `$grey150`.
   */
  isChosen: boolean;
}) {
  // The border keeps its width of 2 whether chosen or not, so a card doesn't change size when it
  // is selected. Dark mode needs its own pair of colours, chosen by the same test.
  return (
    <Radio
      value={value}
      p="$4"
      rounded="$xl"
      borderWidth={2}
      borderColor={isChosen ? '$cyan500' : '$grey150'}
      _dark={{ borderColor: isChosen ? '$darkCyan700' : '$darkGrey300' }}
    >
      <Box flex={1} gap="$1">
        <Heading size="h5">{title}</Heading>
        <Text size="sm">{text}</Text>
      </Box>
      <RadioIndicator>
        <RadioIcon />
      </RadioIndicator>
    </Radio>
  );
}
