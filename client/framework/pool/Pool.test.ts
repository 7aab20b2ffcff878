/*
 * Sends soldiers through a pool and checks who is in use, who waits and who was destroyed. The
 * callbacks leave their mark on the soldier itself: life is set on the way out and zeroed on
 * return, and isGone is set once the pool drops it. Each test makes its own pool.
 */
import { expect, test } from 'vitest';
import { Pool } from './Pool';

class Soldier {
    life = 0;
    isGone = false;
}

function makePool(): Pool<Soldier, [life: number]> {
    return new Pool(
        () => new Soldier(),
        (soldier) => {
            soldier.isGone = true;
        },
        (soldier, life: number) => {
            soldier.life = life;
        },
        (soldier) => {
            soldier.life = 0;
        },
    );
}

test('objects go round, each with one owner', () => {
    const pool = makePool();
    const [a, b, c] = [pool.getFromPool(1), pool.getFromPool(2), pool.getFromPool(3)];
    // The second return of a and the soldier the pool never made are ignored, so a and b wait once
    // each and c stays in use.
    for (const soldier of [a, b, a, new Soldier()]) pool.returnToPool(soldier);
    expect(pool.getTlUseObj).toEqual([c]);
    expect(a.life).toBe(0);

    const next = [pool.getFromPool(4), pool.getFromPool(5), pool.getFromPool(6)];
    expect(new Set([c, ...next]).size).toBe(4);
    expect(next.map(({ life }) => life)).toEqual([4, 5, 6]);
    expect(pool.createCount).toBe(4);

    pool.returnAllToPool(({ life }) => life > 3);
    expect([pool.getCount(), pool.getUseCount()]).toEqual([3, 1]);
});

test('trimming drops what nobody has needed for some time', () => {
    const pool = makePool();
    const [inUse, busy, idle] = [pool.getFromPool(1), pool.getFromPool(1), pool.getFromPool(1)];
    pool.returnToPool(idle);
    pool.returnToPool(busy);
    for (let sweep = 0; sweep < 3; sweep++) {
        expect(idle.isGone).toBe(false);
        // The last one returned is handed out first, so busy goes round while idle keeps since 0.
        // The third clear(3) has the limit 3 - 3 = 0 and drops idle.
        pool.returnToPool(pool.getFromPool(1));
        pool.clear(3);
    }
    expect([inUse, busy, idle].map(({ isGone }) => isGone)).toEqual([false, false, true]);

    Pool.clearAllPool();
    expect([inUse, busy].map(({ isGone }) => isGone)).toEqual([false, true]);
    pool.returnToPool(inUse);
    expect(pool.getFromPool(1)).toBe(inUse);
});
