/** The rooms of the house, lowest first. A room imports only from itself and from rooms before it. */
const rooms = [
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

// These serve everyone above the vocabulary, so they stand beside the row.
const sideRooms = {
  localization: ['platform', 'model'],
  theme: ['platform', 'model'],
  assets: ['theme', 'model'],
  components: ['platform', 'model', 'localization', 'theme', 'assets'],
};

// Too large for one index: they are imported by topic.
const roomsWithTopics = ['model', 'services', 'domain', 'widgets'];
const roomsWithOneIndex = ['cache', 'graphql', 'state', ...Object.keys(sideRooms)];

const anyOf = names => `^src/(${names.join('|')})/`;

module.exports = {
  forbidden: [
    {
      name: 'no-cycle',
      severity: 'error',
      comment: 'Two files that need each other: move what they share to a file of its own.',
      from: {},
      to: { circular: true },
    },
    ...rooms.slice(0, -1).map((room, index) => ({
      name: `${room}-looks-down`,
      severity: 'error',
      comment: `${room} may not import from a room above it.`,
      from: { path: `^src/${room}/` },
      to: { path: anyOf(rooms.slice(index + 1)) },
    })),
    ...Object.entries(sideRooms).map(([room, below]) => ({
      name: `${room}-looks-down`,
      severity: 'error',
      comment: `${room} may import only from ${[room, ...below].join(', ')}.`,
      from: { path: `^src/${room}/` },
      to: { path: '^src/', pathNot: anyOf([room, ...below]) },
    })),
    {
      name: 'vocabulary-stands-alone',
      severity: 'error',
      comment: 'platform and model know nothing of texts, themes or pictures.',
      from: { path: anyOf(['platform', 'model']) },
      to: { path: anyOf(Object.keys(sideRooms)) },
    },
    {
      name: 'by-topic',
      severity: 'error',
      comment: "Another room's topic is imported as a whole: `@/domain/trips`.",
      from: { path: '^src/([^/]+)/' },
      to: {
        path: `${anyOf(roomsWithTopics)}[^/]+/`,
        pathNot: ['^src/$1/', '^src/[^/]+/[^/]+/index[.]ts$'],
      },
    },
    {
      name: 'by-index',
      severity: 'error',
      comment: 'What others need of a room is exported by its index: `@/components`.',
      from: { path: '^src/([^/]+)/', pathNot: '[.]test[.]tsx?$' },
      to: {
        path: `${anyOf(roomsWithOneIndex)}`,
        pathNot: ['^src/$1/', '^src/[^/]+/index[.]ts$'],
      },
    },
    {
      name: 'only-platform-touches-the-device',
      severity: 'error',
      comment: 'Packages that talk to the phone or the browser are reached through src/platform.',
      from: { path: '^src/', pathNot: '^src/platform/' },
      to: {
        path: '^node_modules/(expo-(sqlite|secure-store|notifications|localization|application|web-browser|clipboard|constants|tracking-transparency|store-review|splash-screen)|@react-native-community/netinfo)/',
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
