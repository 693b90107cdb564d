type Winner = { name: string; location?: string | null };

/** Where a payment was made that had no place. */
const ONLINE = 'online';

export function formatWinner({ name, location }: Winner) {
  if (!location) return name;
  return location === ONLINE ? `${name} spending online` : `${name} in ${location}`;
}
