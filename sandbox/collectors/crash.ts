import { json, type Service } from '../core/service';

/** Receives crash reports in the vendor's envelope format. The sandbox's log has their content. */
export const crash: Service = {
  name: 'crash',
  routes: [{ path: '/api/:projectId/envelope/', method: 'POST', handle: () => json({}) }],
};
