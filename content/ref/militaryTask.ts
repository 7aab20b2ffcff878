/*
 * Lists the three tasks that stand between each rank and the next. Small helpers, one per kind of
 * goal, word the task, pick its condition and say where the player is sent; all go through `task`,
 * which puts the parts of a row together. The export then adds ids made from the positions in
 * `ranks`, so moving a task or a rank changes ids: the first task of rank 1 is 1204101, the last
 * of rank 10 is 1205003.
 */
import { asked, conditions, type Goods, goodsList, gotoKey, int, optional, record, ref, table } from '#tools/ref/table';
import { achievement, diamond, item, power } from './_goods';
import type { GotoKey } from './_goto';
import { asks } from './_tasks';

/**
 * Follows the first parameter of `asks`, so a task can name only conditions that it accepts.
 */
type Condition = Parameters<typeof asks>[0];

/** A section of the tutorial, or a feature. */
type Way = { gotoType: 3; gotoParam: { guideSectionResId: number } } | { gotoType: 1; gotoKey: GotoKey };
/**
 * The return type keeps `gotoType` at the literal 3, which ties it to a `gotoParam` and not to a
 * `gotoKey`.
 */
const learn = (guideSectionResId: number): Way => ({ gotoType: 3, gotoParam: { guideSectionResId } });

/**
 * `way` is spread into the row, so just the fields of its own kind appear; the other column is
 * optional for that reason.
 */
const task = (name: string, key: Condition, number: number, subType: number, way: Way, ...rewards: Goods[]) => ({
    name,
    completeCondition: asks(key, number, subType),
    rewards,
    ...way,
});

/**
 * The level goes in as `subType`, the count as `number`. Levels asked stay below what the
 * privileges up to that rank add up to: at rank 2 the limit is 50 + 50 = 100 and 90 is asked, at
 * rank 7 it is 590 and 580 is asked. Change the two tables together.
 */
const buildings = (number: number, level: number, reward: Goods) =>
    task(`${number}座建筑达到${level}级`, 'buildingsAtLevel', number, level, learn(10022), reward);
const heroes = (number: number, level: number, reward: Goods) =>
    task(`${number}名英雄达到${level}级`, 'heroesAtLevel', number, level, learn(4700), reward);
/**
 * Takes several rewards, unlike its neighbours. There is no level to ask for, so `subType` is 0.
 */
const merit = (number: number, ...rewards: Goods[]) =>
    task(`累计获得${number}战功`, 'merit', number, 0, learn(6300), ...rewards);
const battles = (number: number, reward: Goods) =>
    task(`累计参加${number}次攻城`, 'cityBattles', number, 0, learn(6300), reward);
const line = (section: number, reward: Goods) =>
    task(`防线推进到第${section}关`, 'lineSection', section, 0, learn(3000), reward);
const relic = (stage: number, reward: Goods) =>
    task(`通过英雄遗迹第${stage}关`, 'relicStage', stage, 0, learn(6800), reward);

/** What leads from each rank to the next. The rewards are paid with the promotion. */
const ranks = [
    [buildings(2, 25, diamond(50)), heroes(2, 10, item('招募令', 2)), line(10, item('零钱袋', 5))],
    [buildings(6, 90, diamond(80)), heroes(3, 18, item('战术笔记', 10)), line(30, item('现金箱', 5))],
    [buildings(9, 280, diamond(100)), battles(1, item('30分钟加速', 5)), line(80, power(50_000))],
    [buildings(9, 370, diamond(150)), heroes(5, 28, item('将军回忆录', 10)), merit(3000, item('白银宝箱', 3))],
    [buildings(9, 420, diamond(200)), relic(4, item('高级招募令', 1)), battles(20, item('1小时加速', 5))],
    [buildings(9, 500, diamond(300)), heroes(6, 45, item('黄金宝箱', 2)), merit(30_000, achievement(5000))],
    [buildings(9, 580, diamond(400)), relic(10, item('高级招募令', 2)), battles(60, item('人事档案', 2))],
    [
        buildings(9, 660, diamond(500)),
        heroes(7, 80, item('黄金宝箱', 5)),
        merit(150_000, achievement(20_000), item('人事档案', 3)),
    ],
    [
        buildings(9, 720, diamond(800)),
        line(400, item('高级招募令', 5)),
        merit(400_000, item('王者宝箱', 1), item('人事档案', 3)),
    ],
    [buildings(9, 780, diamond(1000)), heroes(8, 100, item('王者宝箱', 1)), merit(800_000, item('王者宝箱', 2))],
];

/** What leads to the next military rank. */
export default table({
    key: ['id'],
    columns: {
        /** 1204000 + 100 × the rank that the player has + the place in it. */
        id: int,
        name: asked,
        completeCondition: conditions,
        /** 1 goes to `gotoKey`, 3 starts a section of the tutorial. */
        gotoType: int,
        /** The task that has to be done before; 0 for none. */
        preTaskId: int,
        /** Paid with the promotion. */
        rewards: goodsList,
        gotoKey: optional(gotoKey),
        gotoParam: optional(record({ guideSectionResId: ref('guideSection') })),
    },
    standsFor: 'nothing',
    rows: ranks.flatMap((tasks, i) =>
        tasks.map((row, place) => ({ id: 1_204_000 + 100 * (i + 1) + place + 1, preTaskId: 0, ...row })),
    ),
});
