const PATTERN =
  /^\s*[v=]*\s*(0|[1-9]\d*)\.(0|[1-9]\d*)\.(0|[1-9]\d*)(?:-([\w-]+(?:\.[\w-]+)*))?(?:\+[\w.-]+)?\s*$/;

/** Sorts after every pre-release name. */
const RELEASE = '~';

type Version = (string | number)[];

/**
 * The parts of a full version, such as "5.10.0" or "v5.10.0-beta.2+7", in order of weight. Undefined for any other
 * text.
 */
export function parseVersion(text: string): Version | undefined {
  const match = PATTERN.exec(text);
  if (!match) return undefined;
  const [, major = '', minor = '', patch = '', preRelease = RELEASE] = match;
  const parts = [major, minor, patch, ...preRelease.split('.')];
  return parts.map((part) => (/^\d+$/.test(part) ? Number(part) : part));
}

/** Whether a version comes after the other one, by the rules of semantic versions. */
export function isNewer(version: Version, other: Version) {
  const place = version.findIndex((part, index) => part !== other[index]);
  const [part, otherPart] = [version[place], other[place]];
  if (part === undefined || otherPart === undefined) return part !== undefined;
  // Words sort after numbers.
  return typeof part === typeof otherPart ? part > otherPart : typeof part === 'string';
}
