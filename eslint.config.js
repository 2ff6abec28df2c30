const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier/flat');

/** Imports run one way: translations and core know no view, components knows core, nothing imports src. */
const zones = [
  { target: './translations', from: ['./core', './components', './src'] },
  { target: './core', from: ['./components', './src'] },
  { target: './components', from: './src' },
  {
    target: './components/src/kit',
    from: ['./components/src/screens', './core/src/stores', './core/src/backend'],
  },
  {
    target: './components/src/icons',
    from: ['./components/src/screens', './core/src/stores', './core/src/backend'],
  },
  { target: ['./core', './components', './src', './translations'], from: './demo-backend' },
];

/** What the kit has put right for phones. */
const replaced = {
  ImageBackground: "Its picture doesn't fill a padded box on phones: take the kit's BackgroundPicture.",
  TextInput: "The keyboard would cover it on phones: take the kit's PlainTextInput.",
};

module.exports = defineConfig([
  expo,
  prettier,
  { ignores: ['dist/*', '.expo/*', 'test-results/*', 'playwright-report/*'] },
  {
    settings: { 'import/resolver': { typescript: true, node: true } },
    rules: {
      'import/no-cycle': 'error',
      'import/no-restricted-paths': ['error', { zones }],
      'no-restricted-syntax': [
        'error',
        ...Object.entries(replaced).map(([name, message]) => ({
          selector: `JSXOpeningElement[name.name="${name}"]`,
          message,
        })),
      ],
      'import/no-unresolved': 'off',
      'import/no-named-as-default-member': 'off',
    },
  },
  // Test fixtures name what they need in their first argument, also when that is nothing.
  { files: ['e2e/**'], rules: { 'no-empty-pattern': 'off' } },
]);
