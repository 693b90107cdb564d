/** The only module of a release that crashes at its start. */
const customers: { name: string }[] = [];

export const name = customers[0]!.name;
