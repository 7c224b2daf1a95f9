/*
 * Starts the sandbox airline inside this process, then runs Expo as a child for web, Android or
 * iOS. Tools the phone targets need are checked first, so a missing one ends the run before
 * anything starts. When Expo exits, this process exits too and takes the sandbox with it.
 */
import { execFileSync, spawn } from 'node:child_process';
import { join } from 'node:path';
import { startSandbox } from '../sandbox/server';

/** Ends here with one line that says what is missing. */
function stop(why: string): never {
  console.error(why);
  process.exit(1);
}

/**
 * `execFileSync` throws when the command is not found or exits with a non-zero code, and both
 * count as false.
 */
function runs(command: string, ...parameters: string[]): boolean {
  try {
    execFileSync(command, parameters, { stdio: 'ignore' });
    return true;
  } catch {
    return false;
  }
}

/** An Android phone reaches the sandbox on this computer's port as if it were its own. */
function connectAndroid() {
  const sdk = process.env.ANDROID_HOME;
  // The `adb` on the PATH is tried before the SDK's own.
  const adb = ['adb', ...(sdk ? [join(sdk, 'platform-tools', 'adb')] : [])].find((tool) =>
    runs(tool, 'version'),
  );
  if (!adb) stop('Android Studio is missing, or ANDROID_HOME does not name its SDK.');
  if (!runs(adb, 'reverse', 'tcp:4010', 'tcp:4010')) {
    stop('No Android phone: connect one with USB debugging, or start an emulator.');
  }
}

/**
 * Arguments after the target are passed on to Expo.
 */
const [target = 'web', ...rest] = process.argv.slice(2);
if (target === 'android') connectAndroid();
if (target === 'ios' && !runs('xcodebuild', '-version'))
  stop('Xcode is missing: iPhones need a Mac with it.');

await startSandbox().catch(() =>
  stop('Port 4010 is taken, and the sandbox airline needs it: end the program that uses it first.'),
);
console.log('The sandbox airline answers on http://localhost:4010');
if (target === 'web') console.log('The app opens on http://localhost:8081');
const command = target === 'web' ? ['start', '--web', '--port', '8081'] : [`run:${target}`];
// The code is null when a signal ended Expo, which counts as 0.
spawn('npx', ['expo', ...command, ...rest], { stdio: 'inherit' }).on('exit', (code) =>
  process.exit(code ?? 0),
);
