const { print } = require('graphql');

/** "GetCBCWallets" gives "GetCbcWallets", the form that hooks and types carry. */
const pascalCase = (name) =>
  name.replace(
    /[A-Z]+(?![a-z])|[A-Z]?[a-z0-9]+/g,
    (word) => word[0].toUpperCase() + word.slice(1).toLowerCase(),
  );

/** Writes each operation's document and its hooks, typed by the operation's own types. */
module.exports = {
  plugin(_schema, documents, { externalFragments = [] }) {
    const definitions = documents.flatMap(({ document }) => document.definitions);
    const fragments = new Map(
      [...externalFragments.map(({ node }) => node), ...definitions]
        .filter(({ kind }) => kind === 'FragmentDefinition')
        .map((fragment) => [fragment.name.value, fragment]),
    );
    const fragmentsOf = (node, found = new Set()) => {
      for (const selection of node.selectionSet?.selections ?? []) {
        const fragment = selection.kind === 'FragmentSpread' && fragments.get(selection.name.value);
        if (fragment && !found.has(fragment)) fragmentsOf(fragment, found.add(fragment));
        fragmentsOf(selection, found);
      }
      return found;
    };

    const helpers = new Set();
    const use = (helper) => {
      helpers.add(helper);
      return helper;
    };
    const blocks = definitions
      .filter(({ kind }) => kind === 'OperationDefinition')
      .map((operation) => {
        const name = pascalCase(operation.name.value);
        const kind = pascalCase(operation.operation);
        const text = [operation, ...fragmentsOf(operation)].map(print).join('\n');
        const types = `${name}${kind}, ${name}${kind}Variables`;
        const document = `export const ${name}Document = ${use('operation')}<${types}>(${JSON.stringify(text)});`;
        if (kind === 'Mutation') {
          return `${document}\nexport const use${name}Mutation = ${use('mutationHook')}(${name}Document);`;
        }
        return [
          document,
          `export const use${name}Query = ${use('queryHook')}(${name}Document);`,
          `export const use${name}LazyQuery = ${use('lazyQueryHook')}(${name}Document);`,
        ].join('\n');
      });
    const imports =
      helpers.size > 0
        ? [`import { ${[...helpers].toSorted().join(', ')} } from '@/core/graphql/operations';`]
        : [];
    return { prepend: imports, content: blocks.join('\n\n') };
  },
};
