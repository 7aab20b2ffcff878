/*
 * Runs errands whose list is replaced while they are under way, once by a caller between two waits
 * and once from inside the function that makes a file.
 */
import { setImmediate } from 'node:timers/promises';
import { expect, test, vi } from 'vitest';
import { type Errand, Errands } from './Errands';

test('what somebody looks at is made first, and once more when it has changed meanwhile', async () => {
    const made: string[] = [];
    const errands: Errands = new Errands(async (errand: Errand) => {
        made.push([...(await errand.make()).keys()].join());
        if (errands.isOpen(errand)) errands.close(errand);
    });
    const files = (...names: string[]) =>
        names.map((name) => [name, async () => new Map([[name, '']])] as [string, () => Promise<Map<string, string>>]);
    const many = Array.from({ length: 200 }, (_, i) => `${i}`);
    // Each name has its own function and so its own errand: 200 of them, opened in numeric order.
    errands.replace('ui', files(...many));

    const all = errands.finish();
    await errands.need('150');
    expect(made.indexOf('150')).toBeLessThan(100);
    // Drops all names but these two and opens 150 afresh, so the loops of finish make it a second
    // time.
    errands.replace('ui', files('150', '7'));
    await errands.need('7');
    await all;
    expect(made.filter((name) => name === '150')).toHaveLength(2);
    expect([errands.files, errands.has('ui')]).toEqual([[], false]);
    // Nothing is left to do.
    await errands.finish();
});

test('what ends late leaves open what has taken its place', async () => {
    const errands: Errands = new Errands(async (errand) => {
        await errand.make();
        errands.close(errand);
    });
    const make = vi.fn(async () => new Map());
    errands.replace('ui', [
        [
            'a',
            async () => {
                await setImmediate();
                // The first errand is still running here, so close finds another object under its
                // name and leaves it for finish.
                errands.replace('ui', [['a', make]]);
                return new Map();
            },
        ],
    ]);
    await errands.finish();
    expect(make).toHaveBeenCalledOnce();
});
