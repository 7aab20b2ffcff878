import type { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { Resources } from './Resources';

function open(files: Record<string, unknown>, versions?: Record<string, string>) {
    const read = vi.fn(async (address: string) => {
        const file = files[decodeURI(address)];
        return file === undefined ? new Response(null, { status: 404 }) : Response.json(file);
    });
    const resources = new Resources();
    resources.open({ base: 'res/', versions, read, toPicture: async (file) => (await file.json()) as Texture });
    return { resources, read };
}

test('a resource is read once, then held until it is released', async () => {
    const { resources, read } = open({ 'res/ref/英雄.json': { a: 1 } });
    const early = Promise.all([resources.load('ref/英雄', 'json'), resources.load('ref/英雄', 'json')]);
    expect(resources.held('ref/英雄', 'json')).toBeUndefined();
    const [one, other] = await early;
    expect(one).toEqual({ a: 1 });
    expect(other).toBe(one);
    expect(resources.held('ref/英雄', 'json')).toBe(one);
    expect(read).toHaveBeenCalledTimes(1);

    resources.release('ref/英雄');
    expect(resources.held('ref/英雄', 'json')).toBeUndefined();
    expect(await resources.load('ref/英雄', 'json')).toEqual(one);
    expect(read).toHaveBeenCalledTimes(2);
});

test('released on its way, a resource reaches those who wait and is not held', async () => {
    const { resources } = open({ 'res/a.json': 1 });
    const load = resources.load('a', 'json');
    resources.release('a');
    expect(await load).toBe(1);
    expect(resources.held('a', 'json')).toBeUndefined();
});

test('a resource that is missing gives nothing, says where, and can be asked for again', async () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    const files: Record<string, unknown> = {};
    const { resources } = open(files);
    expect(await resources.load('a', 'json')).toBeUndefined();
    expect(String(error.mock.calls[0])).toContain('res/a.json');
    files['res/a.json'] = 1;
    expect(await resources.load('a', 'json')).toBe(1);
    error.mockRestore();
});

test('what is lost on its way is read again, past what the browser has kept of it', async () => {
    vi.useFakeTimers();
    const read = vi
        .fn<(address: string, isAgain: boolean) => Promise<Response>>()
        .mockRejectedValueOnce(new TypeError('Failed to fetch'))
        .mockResolvedValueOnce(new Response('{"cut": '))
        .mockResolvedValueOnce(new Response(null, { status: 503 }))
        .mockResolvedValueOnce(Response.json({ a: 1 }));
    const resources = new Resources();
    resources.open({ base: '', read });
    const load = resources.load('a', 'json');
    await vi.runAllTimersAsync();
    expect(await load).toEqual({ a: 1 });
    expect(read.mock.calls.map(([, isAgain]) => isAgain)).toEqual([false, true, true, true]);
    vi.useRealTimers();
});

test('each file is asked for by its own version; those of the first ones are known from the start', async () => {
    const versions = { 'versions.json': 'a', 'first.json': 'b' };
    const files = {
        'res/versions-a.json': { 'ref/英雄.json': 'c' },
        'res/first-b.json': 1,
        'res/ref/英雄-c.json': 2,
    };
    const { resources, read } = open({ ...files, 'res/new.json': 3 }, versions);
    expect(await resources.load('first', 'json')).toBe(1);
    expect(read).toHaveBeenCalledTimes(1);
    expect(await Promise.all(['ref/英雄', 'new'].map((path) => resources.load(path, 'json')))).toEqual([2, 3]);
});

test('an atlas is its data and its picture', async () => {
    const { resources } = open({ 'res/world/names.json': { city_1: {} }, 'res/world/names.webp': 'picture' });
    expect(await resources.load('world/names', 'atlas')).toEqual({ picture: 'picture', frames: { city_1: {} } });
});

test('where nothing is heard, sounds are not even read', async () => {
    const { resources, read } = open({});
    expect(await resources.load('audio/click', 'sound')).toBeUndefined();
    expect(read).not.toHaveBeenCalled();
});

test('what will be wanted soon is fetched when the line is idle, and makes room for what is wanted now', async () => {
    const versions = { 'fgui/a.json': '1', 'fgui/a_0.webp': '2', 'fgui/ab.json': '3', 'versions.json': '4' };
    const { resources } = open(
        { 'res/now-5.json': 1, 'res/versions-4.json': versions },
        { ...versions, 'now.json': '5' },
    );
    const asked: string[] = [];
    const fetched = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
        asked.push(address as string);
        if (asked.length > 1) return new Response();
        void resources.load('now', 'json');
        return init!.signal!.aborted ? Promise.reject(new Error('aborted')) : new Response();
    });
    void resources.ahead(['fgui/ab']);
    await resources.ahead(['fgui/a']);
    expect(asked.toSorted()).toEqual(['res/fgui/a-1.json', 'res/fgui/a-1.json', 'res/fgui/a_0-2.webp']);
    expect(resources.held('now', 'json')).toBe(1);
    fetched.mockRestore();
});
