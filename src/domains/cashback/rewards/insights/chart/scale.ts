type Part = number | null | undefined;
/** A bar, or the parts that it is stacked of. */
export type Value = Part | readonly Part[];
type Items = readonly { value: Value }[];

const partsOf = (value: Value): readonly Part[] => (Array.isArray(value) ? value : [value as Part]);

/** Whether there is anything to draw. A zero is something. */
export const getHasValue = (value: Value) => partsOf(value).some((part) => typeof part === 'number');

export const sumValue = (value: Value) => partsOf(value).reduce<number>((sum, part) => sum + (part ?? 0), 0);

const sums = (data: Items) => data.map(({ value }) => sumValue(value));

/** Where the scale begins: at zero, or at the lowest bar below it. */
export const getMinimumDataValue = (data: Items) => Math.floor(Math.min(0, ...sums(data)));

/** Where the scale ends. Without any amount it still needs a length. */
export function getMaximumDataValue(data: Items) {
  const highest = Math.ceil(Math.max(0, ...sums(data)));
  return highest === 0 && getMinimumDataValue(data) === 0 ? 1 : highest;
}

export const calculateValueRange = (data: Items) => getMaximumDataValue(data) - getMinimumDataValue(data);

/** The amounts beside the chart, from the top down. */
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
