import { expect, test, vi } from 'vitest';
import { Bundles } from './Bundles';

test('a bundle loads once for all who ask, and again only after a failure', async () => {
    const battle = vi.fn(async () => ({ name: 'battle' }));
    battle.mockRejectedValueOnce(new Error('no connection'));
    const bundles = new Bundles({ battle });

    const first = [bundles.load('battle'), bundles.load('battle')];
    await expect(Promise.allSettled(first)).resolves.toMatchObject([{ status: 'rejected' }, { status: 'rejected' }]);
    expect(battle).toHaveBeenCalledTimes(1);
    expect(bundles.isReady('battle')).toBe(false);

    const [one, other] = await Promise.all([bundles.load('battle'), bundles.load('battle')]);
    expect(one).toBe(other);
    expect(battle).toHaveBeenCalledTimes(2);
    expect(bundles.isReady('battle')).toBe(true);
});

test('a bundle that never arrives fails in the end, and can be asked for again', async () => {
    vi.useFakeTimers();
    const battle = vi.fn((): Promise<unknown> => new Promise(() => {}));
    const bundles = new Bundles({ battle });
    const lost = expect(bundles.load('battle')).rejects.toThrow('battle');
    await vi.advanceTimersByTimeAsync(60_000);
    await lost;
    battle.mockResolvedValueOnce({});
    await bundles.load('battle');
    expect([bundles.isReady('battle'), vi.getTimerCount()]).toEqual([true, 0]);
    vi.useRealTimers();
});
