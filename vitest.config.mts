import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
// @ts-expect-error It has no types.
import { transformAsync } from '@babel/core';
import reactCompilerPlugin from 'babel-plugin-react-compiler';
import { type Plugin, defineConfig } from 'vitest/config';
import packageJson from './package.json' with { type: 'json' };

const resolve = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const source = resolve('./src/');

/** Node would take the build that speaks gRPC, which the sandbox does not. */
const browserFirestore = resolve('./node_modules/@firebase/firestore/dist/index.esm.js');

/** Which file wins, as in the browser's bundle. */
const extensions = [
  '.web.tsx',
  '.web.ts',
  '.web.mjs',
  '.web.js',
  '.tsx',
  '.ts',
  '.mjs',
  '.js',
  '.jsx',
  '.json',
];
const mainFields = ['browser', 'module', 'main'];

/** Kept modules name the bundled libraries that they were made with, and fail with others. */
const versionOfLibraries = createHash('sha1')
  .update(readFileSync(resolve('./package-lock.json')))
  .update(readFileSync(resolve('./vitest.config.mts')))
  .digest('hex');

/** Libraries are bundled once and kept, all but those that only run on a phone, reach for a server or hold data. */
const isBundled = (library: string) =>
  !/^(@?expo|@?firebase|@react-native-firebase|@rnmapbox|@react-native-community|@intercom|@bugsnag|posthog|emoji-datasource|react-native(-pager-view)?$)/.test(
    library,
  );
const include = [
  ...Object.keys(packageJson.dependencies).filter(isBundled),
  'react/compiler-runtime',
  'react/jsx-runtime',
  'react/jsx-dev-runtime',
  'react-dom/client',
  'react-native-web',
  '@testing-library/react',
];
const optimizer = {
  enabled: true,
  include,
  rolldownOptions: { shimMissingExports: true, resolve: { extensions, mainFields } },
};

/** How long a test asks again on a busy machine. What is there sooner ends the wait. */
const patience = { poll: { timeout: 60_000 } };

/** Expo's own start-up files need the phone's bundler. */
const noExpoStartup = (): Plugin => ({
  name: 'no-expo-startup',
  enforce: 'pre',
  load: (id) =>
    /\/expo\/src\/(Expo\.fx\.web\.tsx|(winter|async-require)\/.*\.ts)$/.test(id) ? 'export {};' : null,
});

/** Components remember what they have drawn, as in the app. */
const reactCompiler = (): Plugin => ({
  name: 'react-compiler',
  enforce: 'pre',
  transform: (code, id) =>
    id.startsWith(source) && /(?<!\.test)\.tsx?$/.test(id)
      ? transformAsync(code, {
          filename: id,
          configFile: false,
          parserOpts: { plugins: ['typescript', 'jsx'] },
          plugins: [[reactCompilerPlugin, { target: '19' }]],
          sourceMaps: true,
        })
      : null,
});

export default defineConfig({
  test: {
    // The screens' files share one world, and disturb each other, when there is but one worker.
    maxWorkers: Math.max(2, availableParallelism() - 1),
    testTimeout: 30_000,
    hookTimeout: 30_000,
    expect: patience,
    experimental: { fsModuleCachePath: `node_modules/.vite/modules-${versionOfLibraries}` },
    projects: [
      {
        extends: true,
        resolve: { alias: { '@/': source } },
        test: { name: 'logic', include: ['src/**/*.test.ts'], environment: 'node' },
      },
      {
        extends: true,
        plugins: [noExpoStartup(), reactCompiler()],
        define: { __DEV__: 'true', 'process.env.EXPO_OS': '"web"' },
        resolve: {
          extensions,
          mainFields,
          conditions: ['browser', 'module', 'import', 'default'],
          alias: [
            { find: /^react-native$/, replacement: 'react-native-web' },
            { find: /^@\//, replacement: source },
          ],
        },
        test: {
          name: 'screens',
          include: ['src/**/*.test.tsx'],
          environment: 'happy-dom',
          setupFiles: 'src/testing/setUp.ts',
          pool: 'vmThreads',
          experimental: { fsModuleCache: true },
          server: { deps: { inline: [/^(?!.*node_modules\/(firebase|@firebase)\/)/] } },
          deps: { optimizer: { client: optimizer, ssr: optimizer } },
        },
      },
      {
        extends: true,
        resolve: { alias: { '@firebase/firestore': browserFirestore, '@/': source } },
        test: {
          name: 'sandbox',
          include: ['sandbox/**/*.test.ts'],
          environment: 'node',
          server: { deps: { inline: [/firebase/] } },
        },
      },
      {
        resolve: { alias: { '@/': source } },
        test: {
          name: 'journeys',
          include: ['journeys/**/*.test.ts'],
          environment: 'node',
          globalSetup: 'journeys/setup.ts',
          // They share the sandbox's region, which takes seconds to lay out and never changes.
          isolate: false,
          testTimeout: 600_000,
          expect: patience,
        },
      },
      {
        resolve: { alias: { '@/': source } },
        test: {
          name: 'phones',
          include: ['phone/**/*.test.ts'],
          environment: 'node',
          globalSetup: 'phone/setup.ts',
          testTimeout: 300_000,
          expect: patience,
          server: { deps: { inline: [/firebase/] } },
        },
      },
    ],
  },
});
