import type { IncomingMessage, RequestListener } from 'node:http';
import type { Backstage } from '../backstage';
import { isOwnPage } from './isOwnPage';
import type { Site } from './Site';

const BIGGEST_FORM = 16 * 1024;

/** Answers the web services, forms in, JSON out; and, where there is one, hands out the site around the game. */
export function answerHttp(backstage: Backstage, site?: Site): RequestListener {
    return async (req, res) => {
        if (await site?.answer(req, res)) return;
        const [status, reply] = await answer(backstage, req);
        res.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(reply));
    };
}

async function answer(backstage: Backstage, req: IncomingMessage): Promise<[status: number, reply: object]> {
    const [path] = (req.url ?? '').split('?') as [string];
    if (!isOwnPage(req)) return [403, {}];
    try {
        let form = '';
        for await (const chunk of req.setEncoding('utf8')) if (form.length <= BIGGEST_FORM) form += chunk;
        if (form.length > BIGGEST_FORM) return [413, {}];
        // Any page's picture can ask by GET, and browsers don't say whose it is.
        const how = req.method === 'POST' ? undefined : 'read';
        const reply = await backstage(path, Object.fromEntries(new URLSearchParams(form)), how);
        return reply ? [200, reply] : [404, {}];
    } catch (error) {
        // Whoever has left in the middle of it needs no answer.
        if (!req.complete) return [400, {}];
        console.error(`${path}:`, error);
        return [500, {}];
    }
}
