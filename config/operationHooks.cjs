const { addTypenameToDocument } = require('@apollo/client/utilities');
const { print, visit } = require('graphql');

/** "GetCBCWallets" gives "GetCbcWallets", the form that hooks and types carry. */
const pascalCase = (name) =>
  name.replace(
    /[A-Z]+(?![a-z])|[A-Z]?[a-z0-9]+/g,
    (word) => word[0].toUpperCase() + word.slice(1).toLowerCase(),
  );

/**
 * The text of a document, as `src/core/graphql/documents.ts` reads it: with the `__typename` of each record, which the
 * GraphQL cache needs, and with one blank between two words.
 */
function write(definitions) {
  const document = addTypenameToDocument({ kind: 'Document', definitions });
  visit(document, {
    enter(node) {
      if (!/Value$|^Directive$/.test(node.kind)) return;
      const { value } = definitions[0].name;
      // The code generator prints no error's text.
      console.error(
        `${value} contains ${print(node)}. Documents have variables, but neither values nor directives.`,
      );
      throw new Error('A document that the app can’t read');
    },
  });
  return print(document)
    .replaceAll(/[()]/g, ' $& ')
    .replaceAll(/[\s,]+/g, ' ')
    .trim();
}

/** Writes each operation's document and its hook, typed by the operation's own types. */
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

    const operations = definitions.filter(({ kind }) => kind === 'OperationDefinition');
    const blocks = operations.map((operation) => {
      const name = pascalCase(operation.name.value);
      const kind = pascalCase(operation.operation);
      const text = write([operation, ...fragmentsOf(operation)]);
      const types = `${name}${kind}, ${name}${kind}Variables`;
      const document = `export const ${name}Document = operation<${types}>(${JSON.stringify(text)});`;
      if (kind !== 'Query') return document;
      return `${document}\nexport const use${name}Query = queryHook(${name}Document);`;
    });
    const imports = [
      operations.length > 0 && "import { operation } from '@/core/graphql/documents';",
      operations.some(({ operation }) => operation === 'query') &&
        "import { queryHook } from '@/core/graphql/operations';",
    ];
    return { prepend: imports.filter(Boolean), content: blocks.join('\n\n') };
  },
};
