type Winner = { name: string; location?: string | null };

/** The API's location for online payments. */
const ONLINE = 'online';

export function formatWinner({ name, location }: Winner) {
  if (!location) return name;
  return location === ONLINE ? `${name} spending online` : `${name} in ${location}`;
}
