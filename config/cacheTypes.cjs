const { isAbstractType, isNonNullType, isObjectType } = require('graphql');

/**
 * Writes what the GraphQL cache needs to know of the schema: the members of interfaces and unions, the types without an
 * id, and the fields that can be null in place of a group of nullable fields.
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
    // Queries can ask for different parts of a type with several fields, or whose field takes arguments.
    const isGroup = (type) => {
      if (!withoutId.includes(type.name)) return false;
      const fields = Object.values(type.getFields());
      return (
        fields.every((field) => !isNonNullType(field.type)) &&
        (fields.length > 1 || fields[0].args.length > 0)
      );
    };
    const groups = types
      .filter((type) => isObjectType(type) && type !== schema.getMutationType())
      .map((type) => [type.name, Object.values(type.getFields()).filter((field) => isGroup(field.type))])
      .filter(([, fields]) => fields.length > 0)
      .map(([name, fields]) => [name, fields.map((field) => field.name)]);
    const write = (name, value) => `export const ${name} = ${JSON.stringify(value, null, 2)};`;
    return [
      write('possibleTypes', Object.fromEntries(members)),
      write('typesWithoutId', withoutId),
      write('groupFields', Object.fromEntries(groups)),
    ].join('\n\n');
  },
};
