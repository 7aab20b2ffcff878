import { createServer } from 'vite';
import { contentPlugin } from './content/index';

/** `npm run ui [package/component]`: every component of the game, by package, with its pages and on screens of different shapes. */
const port = Number(process.env.PORT ?? 7110);
const page = await createServer({ plugins: [contentPlugin()], server: { port } });
await page.listen();
const [address] = page.resolvedUrls?.local ?? [];
console.log(`${address}tools/gallery/#${encodeURI(process.argv[2] ?? '')}`);
