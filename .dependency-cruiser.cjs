/** Who may import whom. `npm run check` holds this. */
const domain = '^src/domains/([^/]+)/';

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
      name: 'shell-gathers-domains',
      comment: 'Only the shell knows the domains; what it offers to them stands in its leaves.',
      severity: 'error',
      from: { path: '^src/(?!app/shell/|domains/)' },
      to: { path: '^src/domains/', pathNot: 'routeNames\\.ts$' },
    },
    {
      name: 'nobody-needs-the-shell',
      comment: 'Tests do: they run the whole app.',
      severity: 'error',
      from: { path: '^src/(?!app/shell/)', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^src/app/shell/' },
    },
    {
      name: 'platform-is-the-seam',
      comment: 'Native packages and SDKs are imported in src/app/platform alone.',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/app/platform/' },
      to: {
        path: 'node_modules/(expo-|react-native-(adjust|blob-util|device-info|get-random-values|haptic-feedback|keyboard-manager|mmkv|pdf-renderer|permissions|share|webview)|@sentry|@snowplow|@react-native-(async-storage|community))',
      },
    },
    {
      name: 'sandbox-stays-outside',
      severity: 'error',
      from: { path: '^src/', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^(sandbox|tests)/' },
    },
    { name: 'app-stays-outside', severity: 'error', from: { path: '^sandbox/' }, to: { path: '^src/' } },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.generated\\.ts$' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: { extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'] },
  },
};
