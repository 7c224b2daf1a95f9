import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function find(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = [
    process.env.CHROMIUM ?? '',
    ...folders.flatMap((folder: string) => names.map((name) => join(folder, name))),
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    chromium.executablePath(),
  ];
  return places.find((place) => place && existsSync(place));
}

const tries: [string, string[]][] = [
  ['npx', ['playwright-core', 'install', 'chromium']],
  ['apt-get', ['update', '-qq']],
  ['apt-get', ['install', '-y', '-qq', 'chromium']],
];

/** The path of a Chromium on this machine. Installs one where there is none. */
export function findBrowser(): string {
  for (const [command, parameters] of tries) {
    const found = find();
    if (found) return found;
    console.log(`No Chromium yet: ${command} ${parameters.join(' ')}`);
    try {
      execFileSync(command, parameters, { stdio: 'ignore', timeout: 600_000 });
    } catch {
      // The next way may work.
    }
  }
  const found = find();
  if (found) return found;
  throw new Error('The journeys need Chromium: install it, or give its path in the variable CHROMIUM.');
}
