/*
 * Shows the select without decoration, with a fixed value, with an error and as a success, all
 * with the same options.
 */
import { useState } from 'react';
import { Select } from '@/components/select';
import { Sample } from '../Sample';

const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
/**
 * The value is the place in the week: Monday is 0 and Sunday 6.
 */
const options = days.map((label, value) => ({ label, value }));

export function ComponentsSelect() {
  // Undefined until a day is picked. It can't be 0, which is Monday.
  const [day, setDay] = useState<number>();
  // Props after the spread win, so the second and fourth stay on Wednesday (2) and Friday (4),
  // while the first and third follow `day`.
  const select = { title: 'Select day', options, value: day, onChange: setDay, gutterBottom: true };
  return (
    <Sample title="Select">
      <Select {...select} testID="day" />
      <Select {...select} value={2} />
      <Select {...select} error="You need to select a category" />
      <Select {...select} value={4} success />
    </Sample>
  );
}
