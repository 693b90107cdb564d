/**
 * On phones, `export { A } from './A'` loads A when A is first asked for. Otherwise an index loads all that it offers,
 * such as every component of the design system for one button. Metro moves the new import to where its name is used.
 */
module.exports = ({ types: t, template }) => {
  const getter = template.statement(
    'Object.defineProperty(exports, NAME, { enumerable: true, get: () => VALUE });',
  );
  const mark = template.statement("Object.defineProperty(exports, '__esModule', { value: true });");
  return {
    name: 'lazy-reexports',
    visitor: {
      Program(program, { file }) {
        const { name, platform } = file.opts.caller ?? {};
        if (name !== 'metro' || platform === 'web') return;
        const body = program.get('body');
        // `export *` writes to the exports, which a getter doesn't allow.
        if (body.some((path) => path.isExportAllDeclaration())) return;
        const found = body.filter(
          ({ node }) =>
            node.source &&
            t.isExportNamedDeclaration(node, { exportKind: 'value' }) &&
            node.specifiers.every((one) => t.isExportSpecifier(one) && one.exportKind !== 'type'),
        );
        for (const path of found) {
          const { source, specifiers } = path.node;
          const values = specifiers.map(() => program.scope.generateUidIdentifier('value'));
          path.replaceWithMultiple([
            // Metro knows by its place that this is an import, and not a `require()` with its own file.
            {
              ...t.importDeclaration(
                specifiers.map(({ local }, at) => t.importSpecifier(values[at], local)),
                source,
              ),
              loc: path.node.loc,
            },
            ...specifiers.map(({ exported }, at) =>
              getter({ NAME: t.stringLiteral(exported.name), VALUE: values[at] }),
            ),
          ]);
        }
        if (found.length > 0) program.unshiftContainer('body', mark());
      },
    },
  };
};
