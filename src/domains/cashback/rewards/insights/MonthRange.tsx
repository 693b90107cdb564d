/*
 * Offers a choice of 3, 6 or 12 months as a controlled button group.
 */
import { ToggleButton, ToggleButtonGroup } from '@/design-system/first';

/**
 * The tracking events accept the same three numbers, so extend both together.
 */
export type Months = 3 | 6 | 12;

type Props = { value: Months; onChange: (months: Months) => void };

/** Selects how many months a card covers. */
export const MonthRange = (props: Props) => (
  <ToggleButtonGroup {...props} style={{ width: 220 }}>
    <ToggleButton value={3}>3M</ToggleButton>
    <ToggleButton value={6}>6M</ToggleButton>
    <ToggleButton value={12}>12M</ToggleButton>
  </ToggleButtonGroup>
);
