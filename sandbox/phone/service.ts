/*
 * Serves the script that connects framed pages to the app, the stream of push messages, and an
 * attribution endpoint that reports no attribution for any session.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { json, type Service } from '../core/service';
import { messageStream } from './messages';

const page = () =>
  new Response(readFileSync(join(__dirname, 'page.js'), 'utf8'), {
    headers: { 'content-type': 'text/javascript; charset=utf-8' },
  });

export const phone: Service = {
  name: 'phone',
  routes: [
    { path: '/phone/page.js', handle: page },
    messageStream,
    { path: '/attribution/sessions', method: 'POST', handle: () => json({ attribution: null }) },
  ],
};
