import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    bundles: Record<'android' | 'ios', string>;
  }
}

/** The sandbox plays every service. It has another port each time, and the phone puts it in. */
const settings = {
  EXPO_PUBLIC_OPERATOR_API_URL: 'http://sandbox.test/operator-api',
  EXPO_PUBLIC_MAP_TOKEN: 'pk.sandbox',
  EXPO_PUBLIC_MAP_ACCOUNT_NAME: 'orv',
  EXPO_PUBLIC_HOSTED_MAP_STYLE_ID: 'streets',
  EXPO_PUBLIC_OPERATOR_TILESET_ID: 'orv.stops',
  EXPO_PUBLIC_BUGSNAG_API_KEY: '0'.repeat(32),
  EXPO_PUBLIC_POSTHOG_KEY: 'phc_sandbox',
  EXPO_PUBLIC_POSTHOG_URL: 'http://sandbox.test/sinks/analytics',
  EXPO_PUBLIC_INTERCOM_APP_ID: 'orv',
  EXPO_PUBLIC_INTERCOM_IOS_KEY: `ios_sdk-${'0'.repeat(40)}`,
  EXPO_PUBLIC_INTERCOM_ANDROID_KEY: `android_sdk-${'0'.repeat(40)}`,
};

export default function setup({ provide }: TestProject) {
  const folder = mkdtempSync(join(tmpdir(), 'orv-phones-'));
  provide('bundles', exportBundles(folder));
  return () => rmSync(folder, { recursive: true });
}

/** Makes the phones' scripts as for the store, but readable. */
export function exportBundles(folder: string) {
  // Metro keeps the settings with what it has made: in the common cache they would get into other builds.
  const cache = resolve('node_modules/.cache/phones');
  mkdirSync(cache, { recursive: true });
  const options = ['--no-bytecode', '--no-minify', '--platform', 'android', '--platform', 'ios'];
  execFileSync('npx', ['expo', 'export', ...options, '--output-dir', folder], {
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', TMPDIR: cache, ...settings },
    stdio: 'pipe',
  });
  const findBundle = (platform: string) => {
    const scripts = join(folder, '_expo/static/js', platform);
    return join(scripts, readdirSync(scripts)[0]!);
  };
  const bundles = { android: findBundle('android'), ios: findBundle('ios') };
  Object.values(bundles).forEach(checkSyntax);
  return bundles;
}

const COMPILERS: Record<string, string> = {
  'linux-x64': 'linux64-bin/hermesc',
  'darwin-x64': 'osx-bin/hermesc',
  'darwin-arm64': 'osx-bin/hermesc',
};

/** Lets Hermes, the phones' engine, read a script: Node knows more syntax. */
function checkSyntax(bundle: string) {
  const compiler = COMPILERS[`${process.platform}-${process.arch}`];
  if (!compiler) return;
  execFileSync(`node_modules/hermes-compiler/hermesc/${compiler}`, ['-w', '-dump-transformed-ast', bundle], {
    stdio: ['ignore', 'ignore', 'pipe'],
  });
}
