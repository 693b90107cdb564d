/** Who may import whom. `npm run check` holds this. */
const domain = '^src/domains/([^/]+)/';
const cashback = '^src/domains/cashback/';
const test = '\\.test\\.tsx?$';

/** Each floor imports only what stands below it in this list. */
const floors = ['shell', 'domains', 'auth', 'components', 'design-system', 'core'];

const everywhere = [
  '@apollo/client',
  '@hookform/resolvers',
  '@legendapp/list',
  '@noble',
  '@openfeature',
  '@react-native-masked-view/masked-view',
  '@react-navigation',
  'dayjs',
  'graphql',
  'jotai',
  'htmlparser2',
  'libphonenumber-js',
  'micro-rsa-dsa-dh',
  'react',
  'react-hook-form',
  'react-native',
  'react-native-gesture-handler',
  'react-native-safe-area-context',
  'react-native-svg',
  'rxjs',
  'zod',
];

/** @type {import('dependency-cruiser').IConfiguration} */
module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'domains-through-their-index',
      comment: "Another domain's screens and hooks come from its index, its route names from its routeNames.",
      severity: 'error',
      from: { path: domain },
      to: { path: domain, pathNot: ['^src/domains/$1/', '^src/domains/[^/]+/(index|routeNames)\\.ts$'] },
    },
    {
      name: 'cashback-areas-through-their-index',
      comment:
        "Another area's hooks and components come from its index, its route names from its routeNames.",
      severity: 'error',
      from: { path: `${cashback}([^/]+)/` },
      to: {
        path: cashback,
        pathNot: [`${cashback}($1|shared)/`, `${cashback}[^/]+/(index|routeNames)\\.ts$`],
      },
    },
    {
      name: 'cashback-shared-knows-no-area',
      severity: 'error',
      from: { path: `${cashback}shared/` },
      to: { path: cashback, pathNot: `${cashback}shared/` },
    },
    ...floors.slice(1).map((floor, level) => ({
      name: 'a-floor-looks-down',
      comment: 'Tests may import the whole app.',
      severity: 'error',
      from: { path: `^src/${floor}/`, pathNot: test },
      to: { path: `^src/(${floors.slice(0, level + 1).join('|')})/` },
    })),
    {
      name: 'legacy-stays-inside',
      comment: 'The two kits have all that it had.',
      severity: 'error',
      from: { path: '^src/', pathNot: ['^src/design-system/', test] },
      to: { path: '^src/design-system/legacy/' },
    },
    {
      name: 'platform-is-the-seam',
      comment:
        'Native packages and SDKs are imported in src/core/platform alone. These may be used everywhere.',
      severity: 'error',
      from: { path: '^src/', pathNot: ['^src/core/platform/', test] },
      to: { path: 'node_modules/', pathNot: `node_modules/(${everywhere.join('|')})/` },
    },
    {
      name: 'sandbox-stays-outside',
      severity: 'error',
      from: { path: '^src/', pathNot: test },
      to: { path: '^(sandbox|tests)/' },
    },
    { name: 'app-stays-outside', severity: 'error', from: { path: '^sandbox/' }, to: { path: '^src/' } },
  ],
  options: {
    doNotFollow: { path: ['node_modules', '\\.generated\\.ts$'] },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: { extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'] },
  },
};
