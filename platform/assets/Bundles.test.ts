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
