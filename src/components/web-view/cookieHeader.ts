type Attributes = Record<string, string | true>;

/** One cookie with its attributes, as text. */
export const cookieHeader = (name: string, value: string, attributes: Attributes) =>
  [
    `${name}=${encodeURIComponent(value)}`,
    ...Object.entries(attributes).map(([key, content]) => (content === true ? key : `${key}=${content}`)),
  ].join('; ');
