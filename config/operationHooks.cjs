/** "GetCBCWallets" gives "GetCbcWallets", the form that the generated names carry. */
const pascalCase = (name) =>
  name.replace(
    /[A-Z]+(?![a-z])|[A-Z]?[a-z0-9]+/g,
    (word) => word[0].toUpperCase() + word.slice(1).toLowerCase(),
  );

/** Writes a hook for each query. */
module.exports = {
  plugin(_schema, documents) {
    const names = documents
      .flatMap(({ document }) => document.definitions)
      .filter(({ operation }) => operation === 'query')
      .map(({ name }) => pascalCase(name.value));
    return {
      prepend: names.length > 0 ? ["import { queryHook } from '@/core/graphql/operations';"] : [],
      content: names.map((name) => `export const use${name}Query = queryHook(${name}Document);`).join('\n'),
    };
  },
};
