/*
 * Exports the app and the projects it is compared with, then runs the benches one after another,
 * so that no two share the machine's time.
 */
import { execFileSync } from 'node:child_process';
import { benchCheckinSeats } from './checkinSeats.mts';
import { benchForm } from './form.mts';
import { benchPaidSeats } from './paidSeats.mts';
import { benchResults } from './results.mts';
import { benchSelectors } from './selectors.mts';
import { benchStart } from './start.mts';

/**
 * The target is relative to the folder, hence the way up for the projects in bench. A build that
 * fails throws and ends the run.
 */
const build = (folder: string, platform: string, target: string) =>
  execFileSync('npx', ['expo', 'export', '--platform', platform, '--output-dir', target], {
    cwd: folder,
    stdio: ['ignore', 'ignore', 'inherit'],
  });

build('.', 'web', 'dist/web');
build('.', 'android', 'dist/android');
build('bench/empty', 'web', '../../dist/empty');
build('bench/empty', 'android', '../../dist/empty-android');
build('bench/list', 'web', '../../dist/list');
await benchStart();
benchSelectors();
await benchResults();
await benchForm();
await benchCheckinSeats();
await benchPaidSeats();
