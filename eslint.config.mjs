/*
 * Sets the lint rules for the whole project: which folder may import from which, where React
 * Native is barred, and which ways of writing are refused. The constants hold selectors, patterns
 * and messages, and oneWay turns an ordered list of folders into import bans. The exported list
 * puts them together, from general rules to exceptions for single paths, so its order matters.
 */
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript'
import importX from 'eslint-plugin-import-x'
import reactHooks from 'eslint-plugin-react-hooks'
import tseslint from 'typescript-eslint'

/**
 * Bans four names of the package, not the package itself. The files that wrap them are exempt
 * below, as they have to import the originals.
 */
const rawText = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Alert', 'RefreshControl'],
  message: 'Use our own: @/component/base/Text, @/platform/systemAlert, @/component/page/PullToRefresh.',
}
/**
 * The first three match as beginnings, so expo-file-system is barred too, while react$ stands for
 * react alone and lets react-redux pass.
 */
const noNative = {
  regex: '^(react-native|expo|@react-nav|react$)',
  message: 'Services run in plain tests: no React Native here.',
}

/** Fields packed into one line by a spread lose their order, and the compiler no longer notices unknown ones. */
const packedLiterals = [
  { selector: 'ObjectExpression > SpreadElement > ObjectExpression', message: 'Write the fields themselves.' },
  { selector: 'ArrayExpression > SpreadElement > ArrayExpression', message: 'Write the elements themselves.' },
  {
    selector: ':matches(ArrayExpression, CallExpression) > SpreadElement > TSAsExpression > ArrayExpression',
    message: 'Write them out.',
  },
  { selector: 'JSXSpreadAttribute > ObjectExpression', message: 'Write the properties themselves.' },
]
/**
 * Catches a condition or an assignment dressed up as an expression, such as void (ready &&
 * send()); a plain void send() is still allowed.
 */
const squeezedStatement = {
  selector: 'UnaryExpression[operator=void] > :matches(AssignmentExpression, LogicalExpression, ConditionalExpression)',
  message: 'Write a statement, in a body.',
}
/**
 * Values without their #, joined into the pattern below. A colour that gets a name has to be added
 * here too, or its typed form goes unnoticed.
 */
const namedColours = '333333|333|48454e|323332|5a5f6d|666666|666|999999|999|e8eaef|f4f4f4|d92b31|3d5eff'
/**
 * The whole text has to match, in capitals or not: '#D92B31' is reported, '#d92b3180' is not.
 */
const typedColour = {
  selector: `Literal[value=/^#(${namedColours})$/i]`,
  message: 'This colour has a name in @/service/Color.',
}

/** Each folder may import from those before it, never from one behind it. */
const folders = ['service', 'assets', 'platform', 'store', 'screen', 'component', 'attachment', 'page', 'app']
/**
 * The same rule one level down, for the folders within src/component.
 */
const rooms = ['base', 'picture', 'page', 'popup', 'row', 'wheel', 'calendar', 'list', 'filter', 'fold', 'chart']
/**
 * Makes one zone per folder, barring imports from those behind it: with service, assets, platform,
 * store, screen in a row, store may not import from screen or anything later. The last folder gets
 * an empty list, and such zones are filtered out where they are used.
 */
const oneWay = (parent, names) =>
  names.map((name, index) => ({
    target: `${parent}/${name}`,
    from: names.slice(index + 1).map((later) => `${parent}/${later}`),
    message: `The order is ${names.join(', ')}: what both need belongs into the earlier folder.`,
  }))

/**
 * Where several entries fit a file, the later one replaces a rule's options and does not add to
 * them. That is why the colour rule repeats the selectors of the general one, and why src/service
 * ends up with noNative in place of rawText, which loses nothing as react-native is barred there
 * altogether. An exception must stand behind the rule that it switches off.
 */
export default tseslint.config(
  {
    ignores: [
      'dist',
      'public',
      '.cache',
      '.expo',
      'node_modules',
      'test-results',
      'playwright-report',
      'android',
      'ios',
    ],
  },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx,mjs,js}'],
    plugins: { 'import-x': importX, 'react-hooks': reactHooks },
    settings: {
      // Without these the imports of TypeScript files are not followed, and no cycle is ever found.
      'import-x/extensions': ['.ts', '.tsx'],
      'import-x/resolver-next': [createTypeScriptImportResolver({ project: './tsconfig.json' })],
    },
    rules: {
      'import-x/no-cycle': ['error', { ignoreExternal: true, allowUnsafeDynamicCyclicDependency: true }],
      'import-x/no-restricted-paths': [
        'error',
        { zones: [...oneWay('src', folders), ...oneWay('src/component', rooms)].filter(({ from }) => from.length) },
      ],
      'import-x/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          'newlines-between': 'never',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      'no-console': 'error',
      // Prettier wraps the code, comments it leaves as they are.
      'max-len': ['error', { code: 1000, comments: 120, ignoreUrls: true }],
      'no-restricted-syntax': ['error', ...packedLiterals, squeezedStatement],
      // An area adds its routes to those of all pages.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'with-single-extends' }],
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'separate-type-imports' }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      '@typescript-eslint/no-empty-function': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/component/base/Text.tsx', 'src/component/page/PullToRefresh.tsx', 'src/platform/systemAlert.*'],
    rules: { 'no-restricted-imports': ['error', { paths: [rawText] }] },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/assets/**', 'src/service/Color.ts', '**/*.test.*'],
    rules: { 'no-restricted-syntax': ['error', ...packedLiterals, squeezedStatement, typedColour] },
  },
  {
    files: ['src/service/**/*.ts'],
    rules: { 'no-restricted-imports': ['error', { patterns: [noNative] }] },
  },
  {
    files: ['src/service/log.ts', 'src/app/allowCallbacks.ts', 'tools/**', 'local-service/**', 'e2e/**'],
    rules: { 'no-console': 'off' },
  },
  { files: ['**/*.test.*'], rules: { 'import-x/no-restricted-paths': 'off' } },
  { files: ['e2e/**'], rules: { 'react-hooks/rules-of-hooks': 'off' } },
  { files: ['**/*.js'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
)
