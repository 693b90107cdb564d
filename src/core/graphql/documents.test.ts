/*
 * Loads the documents exported by the `.generated.ts` files below `src` and compares the trees
 * from `documents.ts` with those of GraphQL's own parser. The same documents then go through the
 * client's query manager, and a search of the installed library pins which of its modules import
 * `visit` or `print`. Paths start at the working directory, so the tests must run from the
 * project's root.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { DocumentNode } from '@apollo/client';
import { parse } from 'graphql';
import { client } from './client';

const filesIn = (folder: string) => readdirSync(folder, { recursive: true, encoding: 'utf8' });

/**
 * `require` runs each module, and exports of another kind drop out by the last filter.
 */
const documents = filesIn('src')
  .filter((file) => file.endsWith('.generated.ts'))
  .flatMap((file) => Object.values<DocumentNode>(require(join(process.cwd(), 'src', file))))
  .filter(({ kind }) => kind === 'Document');

/** A document's tree without empty lists, and without the places of its nodes in the text. */
const treeOf = (document: DocumentNode) =>
  JSON.parse(
    JSON.stringify(document, (key, value) =>
      key === 'loc' || (Array.isArray(value) && value.length === 0) ? undefined : value,
    ),
  );

it('reads each document as GraphQL’s own parser does', () => {
  // With an empty list, the loops over the documents would pass without checking anything.
  expect(documents.length).toBeGreaterThan(150);
  for (const document of documents)
    expect(treeOf(document)).toEqual(treeOf(parse(document.loc!.source.body)));
});

/** The bundles replace the functions that walk through a document (config/documentWalks.js). Tests keep them. */
describe('the GraphQL client', () => {
  it('finds nothing to change in a document', () => {
    for (const document of documents) {
      // `toBe` compares identity, so even an equal copy fails.
      expect(client['queryManager'].transform(document)).toBe(document);
      expect(client['queryManager'].getDocumentInfo(document)).toMatchObject({
        hasClientExports: false,
        hasForcedResolvers: false,
        hasNonreactiveDirective: false,
        hasIncrementalDirective: false,
        clientQuery: null,
        serverQuery: document,
      });
    }
  });

  it('walks through documents in known places only, none of which the app needs', () => {
    const library = dirname(require.resolve('@apollo/client/package.json'));
    // The pattern matches imports on a single line only, since `.` stops at a line break.
    const walks = filesIn(library).filter(
      (file) =>
        /^(cache|core|incremental|link|masking|react|utilities)\/.*\.js$/.test(file) &&
        /^import .*\b(visit|print)\b.* from "graphql"/m.test(readFileSync(join(library, file), 'utf8')),
    );
    // Sorted, because the order in which a folder is read isn't fixed.
    expect(walks.toSorted()).toEqual([
      'cache/inmemory/fragmentRegistry.js',
      'core/QueryManager.js',
      'incremental/handlers/graphql17Alpha9.js',
      'link/remove-typename/removeTypenameFromVariables.js',
      'link/utils/filterOperationVariables.js',
      'react/ssr/prerenderStatic.js',
      'utilities/graphql/print.js',
      'utilities/graphql/transform.js',
      'utilities/internal/addDeferFragmentLabels.js',
      'utilities/internal/checkDocument.js',
      'utilities/internal/hasDirectives.js',
      'utilities/internal/hasForcedResolvers.js',
      'utilities/internal/removeDirectivesFromDocument.js',
      'utilities/internal/removeFragmentSpreads.js',
    ]);
  });
});
