const { isAbstractType, isNonNullType, isObjectType } = require('graphql');

/**
 * Writes what the GraphQL cache needs to know of the schema: the members of interfaces and unions, and the types
 * without an id.
 */
module.exports = {
  plugin(schema) {
    const types = Object.values(schema.getTypeMap()).filter(({ name }) => !name.startsWith('__'));
    const roots = [schema.getQueryType(), schema.getMutationType()];
    const members = types
      .filter(isAbstractType)
      .map((type) => [type.name, schema.getPossibleTypes(type).map(({ name }) => name)]);
    // A nullable id counts as none: the cache would keep one record twice, with its id and without.
    const hasId = (type) => isNonNullType(type.getFields().id?.type);
    const withoutId = types
      .filter((type) => isObjectType(type) && !roots.includes(type) && !hasId(type))
      .map(({ name }) => name);
    const write = (name, value) => `export const ${name} = ${JSON.stringify(value, null, 2)};`;
    return [write('possibleTypes', Object.fromEntries(members)), write('typesWithoutId', withoutId)].join(
      '\n\n',
    );
  },
};
