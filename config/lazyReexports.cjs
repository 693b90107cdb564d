/**
 * On phones, `export { A } from './A'` loads A when A is first asked for. Otherwise an index would load all that it
 * offers, such as every component of the design system for one button.
 */
module.exports = ({ types: t, template }) => {
  const named = template.statement(
    'Object.defineProperty(exports, NAME, { enumerable: true, get: function () { return require(SOURCE)[LOCAL]; } });',
  );
  const byDefault = template.statement(
    'Object.defineProperty(exports, NAME, { enumerable: true, get: function () { var m = require(SOURCE); return m && m.__esModule ? m.default : m; } });',
  );
  const marker = template.statement("Object.defineProperty(exports, '__esModule', { value: true });");
  const whole = template.statement("var NAME = require('react-native');");
  const nameOf = (node) => (t.isIdentifier(node) ? node.name : node.value);
  return {
    name: 'lazy-reexports',
    visitor: {
      Program: {
        enter(program, { file, filename }) {
          const { name, platform } = file.opts.caller ?? {};
          if (name !== 'metro' || platform === 'web') return;
          // `import * as` copies every export of react-native, and so loads every module of it.
          for (const path of program.get('body')) {
            const { node } = path;
            if (!t.isImportDeclaration(node) || node.source.value !== 'react-native') continue;
            if (node.specifiers.length !== 1 || !t.isImportNamespaceSpecifier(node.specifiers[0])) continue;
            path.replaceWith(whole({ NAME: t.identifier(node.specifiers[0].local.name) }));
          }
          if (/node_modules\/(?!@react-navigation)/.test(filename)) return;
          const getters = [];
          for (const path of program.get('body')) {
            const { node } = path;
            if (!t.isExportNamedDeclaration(node) || !node.source || node.exportKind === 'type') continue;
            if (!/^(\.|@\/)/.test(node.source.value)) continue;
            const values = node.specifiers.filter(({ exportKind }) => exportKind !== 'type');
            if (values.length === 0 || !values.every((specifier) => t.isExportSpecifier(specifier))) continue;
            for (const { local, exported } of values) {
              const build = nameOf(local) === 'default' ? byDefault : named;
              getters.push(
                build({
                  NAME: t.stringLiteral(nameOf(exported)),
                  SOURCE: t.stringLiteral(node.source.value),
                  ...(build === named && { LOCAL: t.stringLiteral(nameOf(local)) }),
                }),
              );
            }
            path.remove();
          }
          if (getters.length > 0) program.unshiftContainer('body', [marker(), ...getters]);
        },
      },
    },
  };
};
