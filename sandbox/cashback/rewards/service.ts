/*
 * Serves partners' logos as PNG pictures, drawing each one at its first request and keeping it in
 * memory by partner id.
 */
import type { Call, Service } from '../../core/service';
import { drawLogo } from './logos';
import { partners } from './partners';

const drawn = new Map<string, Buffer>();

function logo({ world, params }: Call) {
  // Without a match this is -1, and the array has no element there, so partner is undefined and
  // the answer is 404.
  const place = partners(world).findIndex(({ id }) => `${id}.png` === params.file);
  const partner = partners(world)[place];
  if (!partner) return new Response('No such partner', { status: 404 });
  const picture = drawn.get(partner.id) ?? drawLogo(partner.name, place * 37);
  drawn.set(partner.id, picture);
  return new Response(new Uint8Array(picture), {
    headers: { 'content-type': 'image/png', 'cache-control': 'public, max-age=86400' },
  });
}

/** The retail partners' logos. */
export const rewardsService: Service = {
  name: 'rewards',
  routes: [{ path: '/retail-partners/:file', handle: logo }],
};
