const importX = require('eslint-plugin-import-x');
const { createTypeScriptImportResolver } = require('eslint-import-resolver-typescript');
const reactHooks = require('eslint-plugin-react-hooks');
const tseslint = require('typescript-eslint');

/** From the top floor to the ground. A file imports only from its own floor or from below. */
const FLOORS = [
  'shell',
  // The features, each of which may use the rules, records and components of those below it.
  'football',
  'assistant',
  'driver',
  'owner',
  'business',
  'first-tab',
  'directory',
  'menu-screen',
  'cart',
  'orders',
  'addresses',
  'account',
  'favourites',
  'catalogue',
  // What every feature stands on.
  'core',
  'i18n',
  'kit',
  'platform',
];

const floorZones = FLOORS.slice(1).map((folder, i) => ({
  target: `./src/${folder}`,
  from: FLOORS.slice(0, i + 1).map((above) => `./src/${above}`),
  message: 'Imports run downwards, in the order of the floors in eslint.config.js.',
}));

const RAILS_ONLY = {
  selector:
    'JSXOpeningElement:matches([name.name=/List$/], [name.property.name=/List$/]) > JSXAttribute[name.name="horizontal"]',
  message: 'Use the Rail: a horizontal list leaves most rows out in Arabic and Kurdish.',
};

/** Whoever signs in during a change neither makes it nor hears of it. */
const CHANGES_BY_TAPS = [
  {
    selector: 'NewExpression[callee.name="Sender"]',
    message: 'Use useServerChange, which gives each tap a Sender of its own.',
  },
  {
    selector:
      ':function:has(> [name="by"]) CallExpression[callee.name=/^show(Toast|Alert|Message|Failure|Dialog)$/]',
    message: 'Tell of the outcome in onDone and onFailed: somebody else can have the phone by now.',
  },
];

/** Who sends on their own, and why the next user of the phone neither does it nor hears of it. */
const OWN_SENDERS = {
  'src/account/points/walletApi.ts': 'The server counts points by itself.',
  'src/account/signin/signInApi.ts': 'Nobody has signed in yet.',
  'src/assistant/cart/useCartActions.ts': 'Nobody waits for it: the server only counts.',
  'src/assistant/conversation/useConversation.ts': 'The answer goes into the chat of its user.',
  'src/core/api/accountApi.ts': 'The session itself tells who has left.',
  'src/core/notifications/notificationsApi.ts': 'What is read shows at once, without a word.',
  'src/core/notifications/pushRegistration.ts': 'The device tells whose messages it gets.',
  'src/driver/location/locationApi.ts': 'The shift sends positions, also without a screen.',
};

module.exports = tseslint.config(
  { ignores: ['dist', 'android', 'shots', 'node_modules', '**/*.js', '**/*.mjs'] },
  ...tseslint.configs.recommended,
  reactHooks.configs.flat['recommended-latest'],
  {
    plugins: { 'import-x': importX },
    settings: { 'import-x/resolver-next': [createTypeScriptImportResolver()] },
    rules: {
      'import-x/no-restricted-paths': ['error', { zones: floorZones }],
      'import-x/no-cycle': 'error',
      'import-x/no-duplicates': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      'no-restricted-syntax': ['error', RAILS_ONLY],
      // A dictionary is required when its language is first needed.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/platform/**', 'src/kit/scrolling.tsx', '**/*.test.tsx'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: ['ScrollView', 'FlatList', 'SectionList'],
          message: "Use kit/scrolling: the open keyboard takes a list's first tap.",
          allowTypeImports: true,
        },
        ...[
          '@react-native-async-storage/async-storage',
          'expo-secure-store',
          'expo-file-system',
        ].map((name) => ({
          name,
          message: 'What the device keeps goes through src/platform, under a name in kept.ts.',
        })),
      ],
    },
  },
  {
    // A screen is reached by its route, so only the navigator and the screen's own folder name it.
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/shell/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [{ regex: '^@/(?!kit/).*Screen$', message: 'Navigate to the route instead.' }],
          paths: [
            {
              name: '@/core/api/http',
              importNames: [
                'postData',
                'putData',
                'patchData',
                'deleteData',
                'postAuthenticatedJson',
              ],
              message: 'Changes go out by core/api/changes.ts, questions by postQuestion.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/core/api/useServerChange.ts', '**/*.test.*', ...Object.keys(OWN_SENDERS)],
    rules: { 'no-restricted-syntax': ['error', RAILS_ONLY, ...CHANGES_BY_TAPS] },
  },
);
