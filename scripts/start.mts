import { spawn } from 'node:child_process';
import { startSandbox } from '../sandbox/server';

try {
  await startSandbox();
} catch {
  console.error('Port 4010 is taken, and the sandbox airline needs it: end the program that uses it first.');
  process.exit(1);
}
console.log('The sandbox airline answers on http://localhost:4010');
console.log('The app opens on http://localhost:8081 (press "a" for Android, "i" for iOS)');
spawn('npx', ['expo', 'start', '--web', '--port', '8081', ...process.argv.slice(2)], {
  stdio: 'inherit',
}).on('exit', (code) => process.exit(code ?? 0));
