const { isAbstractType, isNonNullType, isObjectType } = require('graphql');

/** What the cache has to know of the API's types: the members of each family, and the records without an id. */
module.exports = {
  plugin(schema) {
    const types = Object.values(schema.getTypeMap()).filter(({ name }) => !name.startsWith('__'));
    const roots = [schema.getQueryType(), schema.getMutationType()];
    const members = types
      .filter(isAbstractType)
      .map((type) => [type.name, schema.getPossibleTypes(type).map(({ name }) => name)]);
    // An id that may be missing is none: half of a record's answers would stand apart from the others.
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
