/** The layers, lowest first. A layer imports only from itself and from lower layers. */
const layers = [
  'platform',
  'model',
  'cache',
  'services',
  'graphql',
  'state',
  'domain',
  'widgets',
  'screens',
  'playground',
  'app',
];

// Folders that several layers use. Each may import only from the folders listed with it.
const sharedFolders = {
  localization: ['platform', 'model'],
  theme: ['platform', 'model'],
  assets: ['theme', 'model'],
  components: ['platform', 'model', 'localization', 'theme', 'assets'],
};

// Too large for one index: each of their subfolders has its own.
const foldersWithTopics = ['model', 'services', 'domain', 'widgets'];
const foldersWithOneIndex = ['cache', 'graphql', 'state', ...Object.keys(sharedFolders)];

const anyOf = names => `^src/(${names.join('|')})/`;

module.exports = {
  forbidden: [
    {
      name: 'no-cycle',
      severity: 'error',
      comment: 'Two files that import each other: move what they share to a third file.',
      from: {},
      to: { circular: true },
    },
    ...layers.slice(0, -1).map((layer, index) => ({
      name: `${layer}-imports-down`,
      severity: 'error',
      comment: `${layer} may not import from a higher layer.`,
      from: { path: `^src/${layer}/` },
      to: { path: anyOf(layers.slice(index + 1)) },
    })),
    ...Object.entries(sharedFolders).map(([folder, allowed]) => ({
      name: `${folder}-imports-allowed`,
      severity: 'error',
      comment: `${folder} may import only from ${[folder, ...allowed].join(', ')}.`,
      from: { path: `^src/${folder}/` },
      to: { path: '^src/', pathNot: anyOf([folder, ...allowed]) },
    })),
    {
      name: 'no-shared-folders-in-platform-and-model',
      severity: 'error',
      comment: 'platform and model do not use components, texts, themes or pictures.',
      from: { path: anyOf(['platform', 'model']) },
      to: { path: anyOf(Object.keys(sharedFolders)) },
    },
    {
      name: 'by-topic',
      severity: 'error',
      comment: "From another layer, import the subfolder's index: `@/domain/trips`.",
      from: { path: '^src/([^/]+)/' },
      to: {
        path: `${anyOf(foldersWithTopics)}[^/]+/`,
        pathNot: ['^src/$1/', '^src/[^/]+/[^/]+/index[.]ts$'],
      },
    },
    {
      name: 'by-index',
      severity: 'error',
      comment: 'From another layer, import the index: `@/components`.',
      from: { path: '^src/([^/]+)/', pathNot: '[.]test[.]tsx?$' },
      to: {
        path: `${anyOf(foldersWithOneIndex)}`,
        pathNot: ['^src/$1/', '^src/[^/]+/index[.]ts$'],
      },
    },
    {
      name: 'only-platform-touches-the-device',
      severity: 'error',
      comment: 'Packages that talk to the phone or the browser are reached through src/platform.',
      from: { path: '^src/', pathNot: '^src/platform/' },
      to: {
        path: '^node_modules/(expo-(sqlite|secure-store|notifications|localization|application|web-browser|clipboard|constants|tracking-transparency|store-review|splash-screen|screen-capture)|@react-native-community/netinfo)/',
      },
    },
    {
      name: 'sandbox-is-its-own-airline',
      severity: 'error',
      comment: 'The app and the sandbox meet only over HTTP.',
      from: { path: '^(src|sandbox)/' },
      to: { path: '^(src|sandbox)/', pathNot: '^$1/' },
    },
    {
      name: 'no-tools-in-the-app',
      severity: 'error',
      from: { path: '^src/', pathNot: '[.]test[.]tsx?$' },
      to: { path: '^(tests|scripts)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '[.](png|ttf|wasm)$' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default'],
    },
  },
};
