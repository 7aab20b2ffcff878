import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { TestNet } from '#app/game/testing/TestNet';
import { ModelBounty } from './ModelBounty';

const tables: Record<string, object[]> = {
    bountyLevel: [{ level: 1 }],
    taskDaily: [{ id: 1 }, { id: 2 }, { id: 3 }],
    season: [{ id: 11 }],
    taskRoleDaily: [],
};
const task = (id: number, cmdTaskStatusEnum: 0 | 1 | 2) => ({ id, cmdTaskStatusEnum, tlCmdTaskCondition: [] });

let net: TestNet;
let bounty: ModelBounty;

beforeEach(async () => {
    DI.Ref = { getEditiontlRefAll: async (base: string) => tables[base] } as never;
    net = new TestNet();
    bounty = new ModelBounty();
    await bounty.afterEnterGame();
});

test('refused requests leave what was known, and empty lists', async () => {
    expect(bounty.bountyInfo).toBeNull();
    net.answers = { TaskBountyInfo: { bountyLevel: 4 } };
    await bounty.requestTaskBountyInfo();
    net.answers = {};
    await bounty.requestTaskBountyInfo();
    expect(bounty.bountyInfo).toEqual({ bountyLevel: 4 });
    expect(await bounty.requestTaskBountyRewardInfo()).toEqual([]);
    expect(await bounty.requestRankBountyLevel(1, 10)).toEqual({ cmdRankingBountyLevel: [] });
    expect(await bounty.requestTaskInfo(1)).toBeNull();
    bounty.exit();
    expect([bounty.bountyInfo, bounty.tlBountyLevel]).toEqual([null, []]);
});

test('the main screen shows the reward that waits, then what is to be done, then the season', async () => {
    const show = async (...states: (0 | 1 | 2)[]): Promise<unknown> => {
        net.answers = { TaskInfo: { tlCmdTask: [...states.map((state, i) => task(i + 1, state)), task(11, 0)] } };
        return (await bounty.getMainTaskShowInfo())?.ref.id;
    };
    expect(await show(2, 0, 1)).toBe(3);
    expect(await show(2, 0, 2)).toBe(2);
    expect(await show(2, 2, 2)).toBe(11);
    net.answers = {};
    expect(await bounty.getMainTaskShowInfo()).toBeNull();
});

test('rewards are shown', async () => {
    const showRewardGet = vi.fn<(goods: unknown) => void>();
    DI.CtrlMgr = { CtrlTip: { showRewardGet } } as never;
    const tlCmdGoods = [{ id: 6, number: '10' }];
    net.answers = { TaskTakeReward: { tlCmdGoods }, TaskBountyTakeReward: { tlCmdGoods } };
    await bounty.requestTaskTakeReward(1);
    await bounty.requestTaskBountyTakeReward(2);
    expect(showRewardGet.mock.calls).toEqual([[tlCmdGoods], [tlCmdGoods]]);
});
