import { z } from 'zod';
import { json, type Service } from '../core/service';

const PATH = '/com.snowplowanalytics.snowplow/tp2';

/** Schemas of our own vendors and of the tracker. */
const SCHEMA =
  /^iglu:(?:ro\.zo\.va\.|zo\.ru\.zu\.davuredu|com\.snowplowanalytics\.)[\w.-]*\/([\w-]+)\/jsonschema\/\d+-\d+-\d+$/;

const described = z.object({ schema: z.string().regex(SCHEMA), data: z.record(z.string(), z.unknown()) });
const packedEvent = z.object({ data: described });
const packedContexts = z.object({ data: z.array(described) });

const request = z.object({
  data: z
    .array(
      z
        .object({
          /** The kind of event: self-describing, structured, page view, transaction or transaction item. */
          e: z.enum(['ue', 'se', 'pv', 'tr', 'ti']),
          aid: z.literal('mirandel'),
          tna: z.literal('my_account_app'),
          uid: z.string().optional(),
          ue_pr: z.string().optional(),
          co: z.string().optional(),
        })
        .loose(),
    )
    .min(1),
});

/** Reads the events in a request's body. Throws if one has the wrong format. */
const decode = (body: string) =>
  request.parse(JSON.parse(body)).data.map(({ e, uid, ue_pr, co, ...others }) => {
    const contexts = co ? packedContexts.parse(JSON.parse(co)).data : [];
    if (e !== 'ue') return { name: e, userId: uid, data: others, contexts };
    const { schema, data } = packedEvent.parse(JSON.parse(ue_pr ?? '')).data;
    return { name: SCHEMA.exec(schema)![1]!, userId: uid, schema, data, contexts };
  });

/** Receives events from the analytics tracker. */
export const analytics: Service = {
  name: 'analytics',
  routes: [
    {
      path: PATH,
      method: 'POST',
      handle({ body }) {
        try {
          decode(body);
          return json({});
        } catch (error) {
          return json({ error: String(error) }, { status: 422 });
        }
      },
    },
  ],
  read(body) {
    try {
      return decode(body).map(({ name, ...event }) => ({ name, body: JSON.stringify(event) }));
    } catch {
      return [{ name: PATH, body }];
    }
  },
};
