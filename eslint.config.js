const expo = require('eslint-config-expo/flat');
const regexp = require('eslint-plugin-regexp');

const own = {
  rules: {
    'english-texts': require('./scripts/lint/englishTexts'),
    'no-circle': require('./scripts/lint/noCircle'),
    'one-english': require('./scripts/lint/oneEnglish'),
    'one-name': require('./scripts/lint/oneName'),
    'own-color': require('./scripts/lint/ownColor'),
    'type-role': require('./scripts/lint/typeRole'),
  },
};

const ONE_WAY = 'Imports point one way: routes → start → features → hearing → core.';

/** Opens something of the system's over the app. */
const SYSTEM_SHEET = '/^(launch(Camera|ImageLibrary)|getDocument|share|openBrowser)Async$/';

const oneWay = (forbidden) => ({
  'no-restricted-imports': [
    'error',
    {
      patterns: forbidden,
      paths: [
        {
          name: 'react-native',
          importNames: ['Alert'],
          message: 'It shows nothing in a browser: use showAlert of core/dialogs.',
        },
        {
          name: 'react-native',
          importNames: ['Modal'],
          message: 'iOS drops a second one: use Sheet, Dialog, PageLayer or Overlay of core/screen.',
        },
        {
          name: '@shopify/flash-list',
          importNames: ['FlashList'],
          message: 'A browser would read its rows out of their order: use LongList of core/screen/lists.',
        },
      ],
    },
  ],
});

module.exports = [
  ...expo,
  { ignores: ['dist/**', '.data/**', '.expo/**', 'coverage/**'] },
  // The type check sees that too, and this took a third of the lint's time.
  { rules: { 'import/namespace': 'off' } },
  {
    // A short sentence could keep one that can be read in many ways busy for ever. Tests read what they wrote themselves.
    files: ['**/*.{js,mjs,ts,tsx}'],
    ignores: ['**/*.{test,spec}.*'],
    plugins: { regexp },
    rules: { 'regexp/no-super-linear-backtracking': 'error', 'regexp/no-super-linear-move': 'error' },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.test.*'],
    plugins: { own },
    rules: { 'own/english-texts': 'error', 'own/no-circle': 'error', 'own/one-name': 'error' },
  },
  {
    files: ['server/**/*.ts'],
    ignores: ['**/*.test.*'],
    plugins: { own },
    rules: { 'own/no-circle': 'error' },
  },
  {
    files: ['server/**/*.ts'],
    ignores: ['server/{api,sample}/**'],
    rules: oneWay([
      { regex: '^\\.\\.?/(.*/)?api/', message: 'api/ is doors alone: move what others need down.' },
    ]),
  },
  {
    // The printed report has its own measures.
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.test.*', 'src/store/report/html/**'],
    plugins: { own },
    rules: { 'own/type-role': 'error' },
  },
  {
    files: ['src/**/*.tsx'],
    ignores: [
      '**/*.test.*',
      // Paper is printed, and these are pictures.
      'src/store/report/**',
      'src/store/console/frame/Physician.tsx',
      'src/store/console/overlays/PoseGuide.tsx',
    ],
    plugins: { own },
    rules: { 'own/own-color': 'error' },
  },
  {
    files: ['src/i18n/dictionaries/en/*.ts'],
    plugins: { own },
    rules: { 'own/one-english': 'error' },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'MemberExpression[property.name=/^to(Sorted|Reversed|Spliced)$/]',
          message: "The phone's engine lacks it: copy the list and change the copy.",
        },
        {
          selector: 'MemberExpression[property.name="matchAll"]',
          message: "The phone's engine gives it no named groups: use allMatches of core/language.",
        },
        {
          selector:
            'FunctionDeclaration[id.name=/^[A-Z]/] JSXExpressionContainer > CallExpression[callee.name="tg"]',
          message: 'It would stay in the former language on an open screen: use t of useSettings.',
        },
        {
          selector: `AwaitExpression > CallExpression:matches([callee.name=${SYSTEM_SHEET}], [callee.property.name=${SYSTEM_SHEET}])`,
          message:
            'Beside a layer that closes it would lock the app on iOS: open it by overApp of core/screen.',
        },
      ],
      ...oneWay([{ group: ['@/routes/*', '**/server/*'], message: ONE_WAY }]),
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/{routes,start}/**'],
    rules: oneWay([{ group: ['@/routes/*', '@/start/*', '**/server/*'], message: ONE_WAY }]),
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/core/requests/**', '**/*.test.*'],
    rules: {
      'no-restricted-globals': [
        'error',
        { name: 'fetch', message: 'It waits for ever: use callServer, or exchange for other services.' },
      ],
    },
  },
  {
    files: ['src/{core,i18n,native}/**/*.{ts,tsx}'],
    rules: oneWay([
      {
        regex: '^@/(?!almanac/|core/|i18n/|native/)',
        message: 'core, i18n and native know no feature: move what both need down.',
      },
    ]),
  },
  {
    files: ['src/hearing/**/*.ts'],
    rules: oneWay([
      {
        regex: '^@/(?!almanac/|core/|i18n/)',
        message: 'What people say is understood below the features, and knows none of them.',
      },
    ]),
  },
  {
    files: ['src/i18n/**/*.{ts,tsx}'],
    rules: oneWay([
      {
        regex: '^@/(?!almanac/|i18n/)',
        message:
          'i18n is words and rules alone: what asks the service or the device for them is in core/language.',
      },
    ]),
  },
  {
    files: ['src/almanac/**/*.ts'],
    rules: oneWay([
      {
        regex: '^(?!\\./|lunar-typescript$)',
        message: 'The almanac is rules and tables that everybody stands on: it imports only itself.',
      },
    ]),
  },
];
