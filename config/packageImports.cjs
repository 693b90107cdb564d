const { existsSync, readFileSync, statSync } = require('node:fs');
const { dirname, join, relative, sep } = require('node:path');
const { parse } = require('@babel/parser');

/** The indexes of packages of which the app uses a part. None of these packages does anything by being loaded. */
const INDEXES = {
  '@apollo/client': '@apollo/client/core/index.js',
  '@apollo/client/cache': '@apollo/client/cache/index.js',
  '@apollo/client/errors': '@apollo/client/errors/index.js',
  '@apollo/client/incremental': '@apollo/client/incremental/index.js',
  '@apollo/client/link': '@apollo/client/link/index.js',
  '@apollo/client/link/http': '@apollo/client/link/http/index.js',
  '@apollo/client/link/utils': '@apollo/client/link/utils/index.js',
  '@apollo/client/masking': '@apollo/client/masking/index.js',
  '@apollo/client/react': '@apollo/client/react/index.js',
  '@apollo/client/react/internal': '@apollo/client/react/internal/index.js',
  '@apollo/client/utilities/internal': '@apollo/client/utilities/internal/index.js',
  '@apollo/client/utilities': '@apollo/client/utilities/index.js',
  '@react-navigation/bottom-tabs': '@react-navigation/bottom-tabs/lib/module/index.js',
  '@react-navigation/core': '@react-navigation/core/lib/module/index.js',
  '@react-navigation/elements': '@react-navigation/elements/lib/module/index.js',
  '@react-navigation/native': '@react-navigation/native/lib/module/index.js',
  '@react-navigation/native-stack': '@react-navigation/native-stack/lib/module/index.js',
  '@react-navigation/routers': '@react-navigation/routers/lib/module/index.js',
  '@sentry/browser': '@sentry/browser/build/npm/esm/prod/index.js',
  '@sentry/browser-utils': '@sentry/browser-utils/build/esm/index.js',
  '@sentry/conventions/attributes': '@sentry/conventions/dist/attributes.mjs',
  '@sentry/core': '@sentry/core/build/esm/index.js',
  '@sentry/core/browser': '@sentry/core/build/esm/browser.js',
  '@sentry/react': '@sentry/react/build/esm/index.js',
  '@sentry/react-native': '@sentry/react-native/dist/js/index.js',
  domhandler: 'domhandler/dist/index.js',
  'expo-notifications': 'expo-notifications/build/index.js',
  graphql: 'graphql/index.mjs',
  'graphql-tag': 'graphql-tag/lib/index.js',
  htmlparser2: 'htmlparser2/dist/index.js',
  'libphonenumber-js': 'libphonenumber-js/index.js',
  rxjs: 'rxjs/dist/esm5/index.js',
};

/** Unused parts of the crash reporter: screen recording, feedback forms, profiling. */
const UNUSED = new RegExp(
  [
    '^@sentry/(feedback|replay|replay-canvas)$',
    '/feedback/FeedbackFormProvider$',
    '/replay/mobilereplay$',
    '/profiling/integration$',
    '/turboModuleContext$',
  ].join('|'),
);

const packages = new Set(
  Object.values(INDEXES).map((path) => path.split('/', path.startsWith('@') ? 2 : 1).join('/')),
);

/** Whether an import leads to one of these packages, or is inside one. */
function isFromPackage(source, filename) {
  if (!source.startsWith('.')) return Object.hasOwn(INDEXES, source);
  const [, owner] = /.*\/node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(filename.split(sep).join('/')) ?? [];
  return packages.has(owner);
}

const PLATFORMS = ['web', 'native', 'android', 'ios'];

const isFile = (path) => existsSync(path) && statSync(path).isFile();

/** The file behind an import: another file of the same package, or the index of a package above. */
function locate(source, from) {
  if (UNUSED.test(source)) return join(__dirname, 'unusedReporterParts.js');
  if (source.startsWith('.')) {
    const path = join(dirname(from), source);
    // The bundler chooses the file for each platform.
    if (PLATFORMS.some((name) => isFile(`${path}.${name}.js`))) return undefined;
    return [path, `${path}.js`, `${path}.mjs`, join(path, 'index.js')].find(isFile);
  }
  if (!Object.hasOwn(INDEXES, source)) return undefined;
  for (let folder = dirname(from); folder !== dirname(folder); folder = dirname(folder)) {
    const index = join(folder, 'node_modules', INDEXES[source]);
    if (isFile(index)) return index;
  }
  return undefined;
}

const known = new Map();
function read(file) {
  if (!known.has(file)) {
    const { body } = parse(readFileSync(file, 'utf8'), { sourceType: 'module' }).program;
    const constants = body
      .map((statement) => statement.declaration ?? statement)
      .flatMap(({ kind, declarations }) => (kind === 'const' ? declarations : []));
    known.set(file, {
      statements: body.filter(({ type }) => /^(Im|Ex)port/.test(type)),
      texts: new Map(
        constants.flatMap(({ id, init }) => (init?.type === 'StringLiteral' ? [[id.name, init.value]] : [])),
      ),
    });
  }
  return known.get(file);
}

const nameOf = (node) => node.name ?? node.value;
const declares = ({ id, declarations = [{ id }] }, name) =>
  declarations.some((declaration) => declaration.id?.name === name);

/** In place of a name: the whole module, as in `export * as name`. */
const ALL = '*';

/**
 * Where a file's own export comes from: the file itself, or a whole module that it imports and exports under a name.
 */
function findHere(file, name, local) {
  const { statements, texts } = read(file);
  for (const { type, source, specifiers } of statements) {
    if (type !== 'ImportDeclaration') continue;
    const whole = specifiers.find(
      (one) => one.type === 'ImportNamespaceSpecifier' && one.local.name === local,
    );
    const next = whole && locate(source.value, file);
    if (next) return { file: next, name: ALL };
  }
  return { file, name, text: texts.get(local) };
}

/** The file in which an export is written. A constant text comes with its value. */
function find(file, name) {
  const { statements, texts } = read(file);
  for (const { type, source, specifiers = [], declaration } of statements) {
    if (type !== 'ExportNamedDeclaration') continue;
    if (declaration && declares(declaration, name)) return { file, name, text: texts.get(name) };
    const specifier = specifiers.find(({ exported }) => nameOf(exported) === name);
    if (!specifier) continue;
    if (specifier.type !== 'ExportSpecifier') return { file, name };
    if (!source) return findHere(file, name, nameOf(specifier.local));
    const next = locate(source.value, file);
    if (next) return find(next, nameOf(specifier.local)) ?? { file, name };
    // There is a file for each platform, and the bundler chooses.
    if (source.value.startsWith('.')) {
      return { file: join(dirname(file), source.value), name: nameOf(specifier.local) };
    }
    return { file, name };
  }
  if (name === 'default')
    return statements.some(({ type }) => type === 'ExportDefaultDeclaration') && { file, name };
  for (const { type, source } of statements) {
    const next = type === 'ExportAllDeclaration' && locate(source.value, file);
    const found = next && find(next, name);
    if (found) return found;
  }
  return undefined;
}

/**
 * Turns `import { parse } from 'graphql'` into an import of the file that has it, so that the app carries what it
 * uses of a package and not all that the package offers. An import of a constant text becomes the text.
 */
module.exports = ({ types: t }) => {
  const visit =
    (remote, build) =>
    (path, { filename }) => {
      const { source, specifiers } = path.node;
      if (!source || !isFromPackage(source.value, filename)) return;
      const index = locate(source.value, filename);
      if (!index) return;
      const left = [];
      const direct = [];
      for (const specifier of specifiers) {
        const isNamed = t.isImportSpecifier(specifier) || t.isExportSpecifier(specifier);
        const found = isNamed && find(index, nameOf(specifier[remote]));
        if (found?.text !== undefined && t.isImportSpecifier(specifier)) {
          const text = t.variableDeclarator(specifier.local, t.stringLiteral(found.text));
          direct.push(t.variableDeclaration('const', [text]));
          continue;
        }
        if (!found || (found.file === index && !UNUSED.test(source.value))) {
          left.push(specifier);
          continue;
        }
        const from = relative(dirname(filename), found.file).split(sep).join('/');
        direct.push(build(specifier, found.name, t.stringLiteral(from.startsWith('.') ? from : `./${from}`)));
      }
      if (direct.length === 0) return;
      path.replaceWithMultiple(left.length > 0 ? [{ ...path.node, specifiers: left }, ...direct] : direct);
    };
  return {
    name: 'package-imports',
    visitor: {
      ImportDeclaration: visit('imported', ({ local }, name, source) =>
        t.importDeclaration(
          [name === ALL ? t.importNamespaceSpecifier(local) : t.importSpecifier(local, t.identifier(name))],
          source,
        ),
      ),
      ExportNamedDeclaration: visit('local', ({ exported }, name, source) =>
        t.exportNamedDeclaration(
          null,
          [
            name === ALL
              ? t.exportNamespaceSpecifier(exported)
              : t.exportSpecifier(t.identifier(name), exported),
          ],
          source,
        ),
      ),
    },
  };
};
