import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { isOwnPage } from './isOwnPage';

const TYPES: Record<string, string> = {
    '.html': 'text/html; charset=utf-8',
    '.js': 'text/javascript',
    '.json': 'application/json',
    '.png': 'image/png',
    '.webp': 'image/webp',
    '.mp3': 'audio/mpeg',
    '.woff2': 'font/woff2',
    '.txt': 'text/plain; charset=utf-8',
};
/** No other page shows the game inside itself, and takes taps that were meant for something else. */
export const UNFRAMED = { 'content-security-policy': "frame-ancestors 'none'" };
const WORTH_PACKING = ['.html', '.js', '.json', '.txt'];
const PACKERS = { br: promisify(brotliCompress), gzip: promisify(gzip) };
const YEAR = 'public, max-age=31536000, immutable';
/** Names that change with the content. */
const DIGEST = /-([\w-]{8})\.\w+$/;

/**
 * A built site as a player's browser gets it: compressed, and kept there as long as it stays true. It is handed out as it was
 * at the start, whatever is built beside it.
 */
export class Site {
    /** The files by their addresses. What isn't listed isn't there, whatever an address says. */
    private readonly files = new Map<string, string>();
    /** Those that a later build writes anew. */
    private readonly held = new Map<string, Buffer>();
    private readonly packed = new Map<string, Promise<Buffer>>();

    constructor(folder: string) {
        for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
            if (!(extname(name) in TYPES)) continue;
            const file = join(folder, name);
            this.files.set(`/${name.replaceAll(sep, '/')}`, file);
            if (!DIGEST.test(name)) this.held.set(file, readFileSync(file));
        }
    }

    /** False when it has no such file. */
    async answer(req: IncomingMessage, res: ServerResponse): Promise<boolean> {
        const [path] = (req.url ?? '').split('?') as [string];
        const address = path === '/' ? '/index.html' : decode(path);
        const file = this.files.get(address);
        if (!file || !isOwnPage(req)) return false;
        const type = extname(file);
        const accepted = String(req.headers['accept-encoding'] ?? '');
        const packer = (['br', 'gzip'] as const).find((one) => accepted.includes(one) && WORTH_PACKING.includes(type));
        const content = await this.read(file, packer);
        if (!content) return false;
        const [, digest] = DIGEST.exec(address) ?? [];
        const part = packer ? undefined : partOf(req.headers.range, content.length);
        res.writeHead(part ? 206 : 200, {
            'content-type': TYPES[type],
            ...(type === '.html' && UNFRAMED),
            ...(part && { 'content-range': `bytes ${part.from}-${part.to}/${content.length}` }),
            // Browsers keep pieces only of what they can tell apart.
            ...(digest && { etag: JSON.stringify(digest) }),
            'cache-control': digest ? YEAR : 'no-cache',
            ...(packer && { 'content-encoding': packer }),
            vary: 'accept-encoding',
        });
        res.end(part ? content.subarray(part.from, part.to + 1) : content);
        return true;
    }

    /** Nothing when somebody has taken it away. */
    private async read(file: string, packer?: keyof typeof PACKERS): Promise<Buffer | undefined> {
        const key = `${packer} ${file}`;
        const known = this.packed.get(key);
        if (known) return known;
        const plain = this.held.get(file) ?? (existsSync(file) ? readFileSync(file) : undefined);
        if (!plain || !packer) return plain;
        const content = PACKERS[packer](plain);
        this.packed.set(key, content);
        return content;
    }
}

/** Phones play music only from where they can have it piece by piece. */
function partOf(range: string | undefined, length: number): { from: number; to: number } | undefined {
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
    if (from === undefined || Number(from) >= length) return undefined;
    return { from: Number(from), to: Math.min(Number(to || Infinity), length - 1) };
}

function decode(path: string): string {
    try {
        return decodeURIComponent(path);
    } catch {
        return path;
    }
}
