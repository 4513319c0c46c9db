/*
 * Turns the layering of src/ into lint errors. The order of `folders` is the rule itself: for each
 * folder, the default export takes the folders before it as forbidden sources and has
 * `restrictImports` build the options, adding the bans on single names, the fence of that folder
 * if it has one, and the limit on relative paths. A folder moved within the list therefore changes
 * what it may import and who may import it.
 */
import { defineConfig } from 'oxlint';

/** The rooms of src/, from the top of the house to its ground: imports go only downwards. */
const folders = [
  'app',
  'store',
  'screens',
  'widgets',
  'features',
  'realtime',
  'components',
  'routes',
  'api',
  'workflow',
  'localization',
  'theme',
  'platform',
];

/** Holders that import none of our code themselves, so that everybody may use them. */
const holders = ['!@/store/instance', '!@/store/hooks', '!@/routes/navigationRef'];

/**
 * Used twice: as names that may not be imported from react-native, and as properties of `styled`,
 * so that `styled.Pressable` doesn't slip past the import rule.
 */
const pressables = ['Pressable', 'TouchableOpacity', 'TouchableHighlight', 'TouchableWithoutFeedback'];
const ownPressable = "Use the kit's Pressable: it answers at once and looks the same everywhere.";

/** What lies over a screen, makes room for the keyboard or follows a finger is an element of the kit. */
const overlays = {
  name: 'react-native',
  importNames: ['Modal', 'KeyboardAvoidingView', 'PanResponder'],
  message:
    'Use FadeModal, BottomSheet, KeyboardSpace or a kit element that follows the finger; see docs/architecture.md.',
};
/**
 * Each short name gets its prefix here: 'worklets' becomes `react-native-worklets`. These entries
 * name no `importNames`, so they bar the whole library, not single exports.
 */
const gestures = ['gesture-handler', 'reanimated', 'worklets', 'keyboard-controller'].map((library) => ({
  name: `react-native-${library}`,
  message: 'Only the kit moves things under a finger: add an element to it.',
}));

/** Neighbours in one room that leave each other alone. */
const fences: Partial<Record<string, { group: string[]; message: string }>> = {
  screens: {
    group: ['@/screens/**'],
    message: 'No screen takes from another one: what both need is a component, a widget or a feature.',
  },
  features: {
    group: ['@/features/*/saga'],
    message:
      "A feature asks for another one's work by an action, and shares what both need in a file of its own.",
  },
};

const spinner = {
  name: 'react-native',
  importNames: ['ActivityIndicator'],
  message: '`components/Spinner` has a name for reading voices.',
};

const lazy = {
  name: 'react',
  importNames: ['lazy'],
  message: '`components/lazyPart` tries again after a lost connection; React keeps the failure.',
};

const restrictImports = (folder: string, above: string[], wayOut: string) => ({
  'no-restricted-imports': [
    'error',
    {
      paths: [
        { name: 'react-native', importNames: pressables, allowTypeImports: true, message: ownPressable },
        overlays,
        spinner,
        lazy,
        ...(folder === 'components' ? [] : gestures),
      ],
      patterns: [
        ...(above.length > 0
          ? [
              {
                group: [...above.map((folder) => `@/${folder}/**`), ...holders],
                allowTypeImports: true,
                message: `Imports go only downwards: ${folders.join(' > ')}.`,
              },
            ]
          : []),
        ...(fences[folder] ? [fences[folder]] : []),
        { group: [wayOut], message: 'Relative paths stay inside a folder; write @/… instead.' },
      ],
    },
  ] as const,
});

/**
 * Each folder has two overrides because the way out depends on depth: a file directly in
 * `src/api/` leaves the folder with `../`, one in a subfolder only with `../../`. The override for
 * tests has to stay last, since later ones win over earlier ones.
 */
export default defineConfig({
  plugins: ['eslint', 'typescript', 'unicorn', 'oxc', 'import', 'react', 'promise'],
  categories: { correctness: 'error' },
  env: { es2024: true },
  ignorePatterns: ['node_modules', 'dist', 'ios', 'android', '.expo', 'assets', 'test-results'],
  rules: {
    'import/no-cycle': 'error',
    'no-unused-vars': ['error', { ignoreRestSiblings: true, argsIgnorePattern: '^_' }],
    'typescript/no-explicit-any': 'error',
  },
  overrides: [
    {
      files: ['src/**'],
      rules: {
        'no-console': 'error',
        'no-restricted-properties': [
          'error',
          ...pressables.map((property) => ({ object: 'styled', property, message: ownPressable })),
          { object: 'theme', property: 'sizes', message: "The base unit is the theme's `unit`." },
        ],
        'react/rules-of-hooks': 'error',
        'react/exhaustive-deps': 'error',
      },
    },
    ...folders.flatMap((folder, index) => [
      { files: [`src/${folder}/*`], rules: restrictImports(folder, folders.slice(0, index), '../**') },
      { files: [`src/${folder}/*/**`], rules: restrictImports(folder, folders.slice(0, index), '../../**') },
    ]),
    {
      files: ['src/**/*.test.ts', 'src/**/*.test.tsx', 'src/testing/**'],
      rules: { 'no-restricted-imports': 'off' },
    },
  ],
});
