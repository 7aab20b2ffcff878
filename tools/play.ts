import { execFileSync } from 'node:child_process';
import { needPorts } from './needPorts';

/** `npm run play`: builds the game, and serves it as players get it. */
const { PORT = '7100' } = process.env;

await needPorts('npm run play', Number(PORT));
execFileSync(process.execPath, ['--import', 'tsx', 'tools/build.ts'], { stdio: 'inherit' });
Object.assign(process.env, { PORT, SERVER_PORT: PORT, SITE: 'dist' });
await import('#server/start');
console.log(`http://localhost:${PORT}`);
