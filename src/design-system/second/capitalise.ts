/**
 * Raises the first letter and keeps the rest, so `cyan` becomes `Cyan`; the cast carries this over
 * to the type.
 */
export const capitalise = <Text extends string>(text: Text) =>
  `${text.slice(0, 1).toUpperCase()}${text.slice(1)}` as Capitalize<Text>;
