/** An enumeration whose members have their own names as values. */
export const names = <const Name extends string>(...members: Name[]) =>
  Object.fromEntries(members.map((member) => [member, member])) as { readonly [Member in Name]: Member };

export const Channel = names('Web', 'Mobile', 'Voice', 'Chat', 'Email', 'Sms');
export const Category = names('Journey', 'Purchase', 'Payment');
export const Stage = names(
  'Offered',
  'Engaged',
  'Dismissed',
  'Entered',
  'Started',
  'Submitted',
  'Completed',
  'Failed',
  'Errored',
  // The schema's own spelling.
  'AskedForAmendement',
  'Rejected',
);

export class Identity {
  readonly customerPersonId: string;
  readonly email?: string;

  constructor({ customerPersonId, email }: { customerPersonId: string; email?: string }) {
    this.customerPersonId = customerPersonId;
    this.email = email;
  }

  map() {
    // Spreading an undefined or empty email adds no field.
    return { other4: this.customerPersonId, ...(this.email && { email: this.email }) };
  }
}

type Value = string | number | boolean | null;

/**
 * The fields that each builder takes besides its own. The type is derived from this list, so a
 * field added here is both accepted and copied.
 */
const COMMON = ['id', 'channel', 'category', 'stage', 'subject'] as const;
type Common = (typeof COMMON)[number];

/** Makes payload builders for a schema. Each takes the fields that it knows and leaves out the empty ones. */
export const payloads =
  (schema: { name: string; version: string }) =>
  <const Field extends string = never>(
    eventName: string,
    defaults: Readonly<Record<string, string>>,
    ...fields: Field[]
  ) =>
  (input: { [Name in Field | Common]?: Value }) => {
    // `flatMap` removes one level, so `[]` adds nothing and `[[field, value]]` adds one pair. With
    // `id: 'a1'` and `stage: null`, only `['id', 'a1']` is left.
    const given = [...fields, ...COMMON].flatMap((field) => {
      const value = input[field];
      // Only null and undefined count as empty. 0, false and '' are sent.
      return value == null ? [] : [[field, value]];
    });
    // Later entries win: a given value replaces a default, an empty one lets the default stand,
    // and the `qv.` fields can't be replaced by either.
    return {
      payload: {
        ...defaults,
        ...Object.fromEntries(given),
        'qv.schema-name': schema.name,
        'qv.schema-version': schema.version,
        'qv.event-name': eventName,
      } as Record<string, Value>,
    };
  };
