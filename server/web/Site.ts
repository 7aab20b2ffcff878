import { readdirSync, readFileSync } from 'node:fs';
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

/** A built site as a player's browser gets it: compressed, and kept there as long as it stays true. */
export class Site {
    /** The files by their addresses. What isn't listed isn't there, whatever an address says. */
    private readonly files = new Map<string, string>();
    private readonly packed = new Map<string, Promise<Buffer>>();

    constructor(folder: string) {
        for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
            if (extname(name) in TYPES) this.files.set(`/${name.replaceAll(sep, '/')}`, join(folder, name));
        }
    }

    /** False when it has no such file. */
    async answer(req: IncomingMessage, res: ServerResponse): Promise<boolean> {
        const { pathname, search } = new URL(req.url ?? '', 'http://localhost');
        const address = pathname === '/' ? '/index.html' : decode(pathname);
        const file = this.files.get(address);
        if (!file || !isOwnPage(req)) return false;
        const type = extname(file);
        const accepted = String(req.headers['accept-encoding'] ?? '');
        const packer = (['br', 'gzip'] as const).find((one) => accepted.includes(one) && WORTH_PACKING.includes(type));
        const content = await this.read(file, packer);
        const part = packer ? undefined : partOf(req.headers.range, content.length);
        res.writeHead(part ? 206 : 200, {
            'content-type': TYPES[type],
            ...(type === '.html' && UNFRAMED),
            ...(part && { 'content-range': `bytes ${part.from}-${part.to}/${content.length}` }),
            // Browsers keep pieces only of what they can tell apart.
            ...(search && { etag: JSON.stringify(search) }),
            // Names of code, and versions behind those of resources, change with what they name.
            'cache-control': search || /^\/(assets|bundles)\//.test(address) ? YEAR : 'no-cache',
            ...(packer && { 'content-encoding': packer }),
            vary: 'accept-encoding',
        });
        res.end(part ? content.subarray(part.from, part.to + 1) : content);
        return true;
    }

    private read(file: string, packer?: keyof typeof PACKERS): Promise<Buffer> {
        const key = `${packer} ${file}`;
        let content = this.packed.get(key);
        if (!content) {
            const plain = readFileSync(file);
            content = packer ? PACKERS[packer](plain) : Promise.resolve(plain);
            if (packer) this.packed.set(key, content);
        }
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
