const { dirname, join, resolve } = require('node:path');

const folders = ['icons', 'illustrations'].map((name) => join(__dirname, '../src/design-system', name));

/**
 * Turns `import { A, B } from '@/design-system/icons'` into one import for each file, so that a screen carries
 * the drawings that it shows and not the whole set. Every drawing stands in the file of its name.
 */
module.exports = ({ types: t }) => ({
  name: 'direct-imports',
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers, importKind } = path.node;
      const folder = source.value.startsWith('@/')
        ? join(__dirname, '../src', source.value.slice(2))
        : resolve(dirname(filename), source.value);
      if (importKind === 'type' || !folders.includes(folder) || !specifiers.every(t.isImportSpecifier))
        return;
      path.replaceWithMultiple(
        specifiers.map((specifier) => {
          const isType = specifier.importKind === 'type';
          const file = isType ? source.value : `${source.value}/${specifier.imported.name}`;
          return {
            ...t.importDeclaration([specifier], t.stringLiteral(file)),
            importKind: isType ? 'type' : 'value',
          };
        }),
      );
    },
  },
});
