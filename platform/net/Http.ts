export type Params = Record<string, string | number | boolean>;

export interface HttpOptions {
    /** GET unless there is something to send. */
    method?: 'GET' | 'POST';
    /** Joined to the address. */
    query?: Params;
    /** Sent as a form; `body` is sent as it stands. */
    form?: Params;
    body?: string | Uint8Array;
    headers?: Record<string, string>;
    /** What the reply is read as. */
    reply?: 'json' | 'text' | 'bytes';
    /** Milliseconds until an answer that hasn't come counts as failed. */
    timeout?: number;
}

/** Asks a web service and gives its reply. Fails when there is none, when it refuses, or when the reply isn't what was asked for. */
export async function request(address: string, options: HttpOptions = {}): Promise<any> {
    const { query, form, headers, reply = 'json', timeout = 60_000 } = options;
    const body = form ? encodeParams(form) : options.body;
    const response = await fetch(withQuery(address, query), {
        method: options.method ?? (body === undefined ? 'GET' : 'POST'),
        body: body as BodyInit | undefined,
        headers: form ? { 'content-type': 'application/x-www-form-urlencoded', ...headers } : headers,
        signal: AbortSignal.timeout(timeout),
    });
    // The address alone: its query may hold a token.
    if (!response.ok) throw new Error(`${address.split('?', 1)[0]}: ${response.status} ${response.statusText}`);
    if (reply === 'bytes') return new Uint8Array(await response.arrayBuffer());
    return reply === 'text' ? response.text() : response.json();
}

export function withQuery(address: string, query: Params = {}): string {
    const text = encodeParams(query);
    if (!text) return address;
    return `${address}${address.includes('?') ? '&' : '?'}${text}`;
}

export function encodeParams(params: Params): string {
    return Object.entries(params)
        .map((pair) => pair.map(encodeURIComponent).join('='))
        .join('&');
}
