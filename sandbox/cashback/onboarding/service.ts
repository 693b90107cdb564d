import type { Service } from '../../core/service';
import { tokenOf } from '../../identity/sessions';
import { receivePhoto } from './documentCheck';

/** The identity check service, to which the app uploads photos of documents. */
export const onboardingService: Service = {
  name: 'identity-check',
  routes: [
    {
      path: '/identity-check/photos',
      method: 'POST',
      handle: ({ world, request, body }) =>
        new Response(null, { status: receivePhoto(world, tokenOf(request), body) ? 204 : 401 }),
    },
  ],
};
