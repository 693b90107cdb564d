import { json, type Service } from '../core/service';

/** Takes crash reports in the vendor's own envelopes. The log shows what they say. */
export const crash: Service = {
  name: 'crash',
  routes: [{ path: '/api/:projectId/envelope/', method: 'POST', handle: () => json({}) }],
};
