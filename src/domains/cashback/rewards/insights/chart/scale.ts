type Part = number | null | undefined;
/** The value of a bar, or the values of its stacked parts. */
export type Value = Part | readonly Part[];
type Items = readonly { value: Value }[];

const partsOf = (value: Value): readonly Part[] => (Array.isArray(value) ? value : [value as Part]);

/** Whether the bar has a value. Zero is one. */
export const getHasValue = (value: Value) => partsOf(value).some((part) => typeof part === 'number');

export const sumValue = (value: Value) => partsOf(value).reduce<number>((sum, part) => sum + (part ?? 0), 0);

const sums = (data: Items) => data.map(({ value }) => sumValue(value));

/** The lower end of the scale: zero, or the lowest negative bar. */
export const getMinimumDataValue = (data: Items) => Math.floor(Math.min(0, ...sums(data)));

/** The upper end of the scale. If all amounts are zero it is 1, since the scale needs a length. */
export function getMaximumDataValue(data: Items) {
  const highest = Math.ceil(Math.max(0, ...sums(data)));
  return highest === 0 && getMinimumDataValue(data) === 0 ? 1 : highest;
}

export const calculateValueRange = (data: Items) => getMaximumDataValue(data) - getMinimumDataValue(data);

/** The amounts on the scale, from the top down. */
export const calculateLevels = (data: Items, count: number) =>
  Array.from(
    { length: count },
    (_, place) => getMaximumDataValue(data) - (calculateValueRange(data) * place) / (count - 1),
  );

/** The share of each part in its bar, the tip first. */
export function calculateShares(value: Value) {
  const sum = sumValue(value);
  return partsOf(value).map((part) => (sum === 0 ? 0 : Math.min(1, Math.max(0, (part ?? 0) / sum))));
}
