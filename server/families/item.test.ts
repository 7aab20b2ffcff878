import { expect, test } from 'vitest';
import { grant } from '../goods';
import { TestWorld } from '../testing/TestWorld';

const POUCH = 210002;
const MINUTES_5 = 212002;

test('items that hold goods are turned into them, a limited number at once', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => {
        grant(
            turn,
            [POUCH, MINUTES_5].map((resId) => ({ resId, number: 200 })),
        );
    });
    const gold = BigInt(player.records.CmdRole.gold);
    const { tlCmdGoods } = await player.ask('ItemUse', { resId: POUCH, number: 3 });
    expect(tlCmdGoods).toEqual([{ id: 7, number: '30000' }]);
    expect([BigInt(player.records.CmdRole.gold) - gold, player.records.CmdItem[POUCH]!.number]).toEqual([30_000n, 197]);
    for (const [resId, number, reason] of [
        [POUCH, 101, '超出单次使用数量'],
        [POUCH, 0, '数量错误'],
        [MINUTES_5, 1, '该道具不能使用'],
    ] as const) {
        await expect(player.ask('ItemUse', { resId, number })).rejects.toThrow(reason);
    }
    world.check();
});
