// Writes the types and hooks of every operation beside its .graphql file, and the enums and inputs of the API once.
const shared = {
  scalars: { DateTime: 'string', ID: 'string' },
  enumType: 'const',
  useTypeImports: true,
};

/** @type {import('@graphql-codegen/cli').CodegenConfig} */
export default {
  schema: 'sandbox/**/schema.graphql',
  documents: 'src/**/*.graphql',
  silent: true,
  generates: {
    'src/core/graphql/schema.generated.ts': {
      plugins: ['typescript-operations'],
      config: { ...shared, generateOperationTypes: false },
    },
    'src/core/graphql/cacheTypes.generated.ts': { plugins: ['./config/cacheTypes.cjs'] },
    'src/': {
      preset: 'near-operation-file',
      presetConfig: { extension: '.generated.ts', baseTypesPath: 'core/graphql/schema.generated.ts' },
      plugins: ['typescript-operations', 'typed-document-node', './config/operationHooks.cjs'],
      config: {
        ...shared,
        importSchemaTypesFrom: 'src/core/graphql/schema.generated.ts',
        documentMode: 'graphQLTag',
        gqlImport: '@apollo/client#gql',
        documentNodeImport: '@apollo/client#TypedDocumentNode',
      },
    },
  },
};
