/*
 * Builds the list of guide sections, each saying when it starts, when it counts as finished, which
 * steps it plays and what it gives. The function section fills in the defaults, and small helpers
 * such as inChapter, forTask and onRequest wrap it with the conditions that their kind of section
 * shares. Conditions are made by act, while chapters and tasks are looked up in the chapter data,
 * so the sections follow changes there. The position in the final array matters, because sections
 * are tried from top to bottom.
 */
import { type Goods, rowOf } from '#tools/ref/table';
import { chapters, taskId, taskNamed } from '../_chapters';
import { range } from '../_curves';
import { item } from '../_goods';
import { heroes } from '../_heroes';
import pveItem from '../pveItem';
import roleProperty from '../roleProperty';
import { BLUEPRINTS } from './_things';
import { type Item, act, taskOf } from './_steps';

/**
 * One entry of the list. Everything but id and name has a default in section, so helpers state
 * just what differs.
 */
interface Section {
    /**
     * Other places refer to this number: taskOf(id) finds the task of a forTask section, 6200
     * checks that guide 6100 was played, and the loopKey of 9001 and 100000 contains it.
     * Renumbering a section means changing those as well.
     */
    id: number;
    /**
     * Not unique: 机枪任务 names 1300, 1900, 2100, 2600 and 3000, so the id is what tells sections
     * apart.
     */
    name: string;
    /**
     * Follows the id, not the place in the array. Section 8750 stands before 8700 in the list, yet
     * its order is higher.
     */
    order: number;
    /**
     * Stays 1 unless the section is made by onRequest, which sets 2.
     */
    force: 1 | 2;
    /**
     * 1 comes from onRequest, 0 is the default for sections that begin by themselves. Sections
     * 9001 and 100000 have 1 and still carry conditions of their own.
     */
    triggerType: 0 | 1;
    taskType: 0;
    /**
     * Set to 1 by withDose alone, whose sections also leave finishCondition empty and rest on
     * checkCureSecretary for the number of the visit.
     */
    noSaveGuild: 0 | 1;
    /**
     * The type enforces the form of the name, not that such steps exist. The chapter cards all
     * name guideStep_1002, so a new card needs no steps of its own.
     */
    stepJsonName: `guideStep_${number}`;
    /**
     * Chapters are often given by the one before: inChapter(3850, 5, ...) checks chapter 4 here
     * and chapter 5 in finishCondition. Plain onRequest sections leave the list empty.
     */
    condition: Item[];
    /**
     * The helpers for chapters, tasks and rewards check the same chapter or task here with finish
     * and beFinish set to 1. Sections made by asSoonAs have none and depend on their start
     * conditions.
     */
    finishCondition: Item[];
    finishOrCondition: Item[];
    /**
     * Goods are grouped under names such as giveItem in 1600, achievement in 6200 and giveHero in
     * 8600. The record takes any string, so the compiler does not notice a wrong name.
     */
    stepRewards: Record<string, Goods[]>;
}

/**
 * The spread comes last, so whatever more holds replaces the default whole; a list given there is
 * not joined to the empty one. The order and the steps are derived from the id before that. For
 * chapter 3, card passes id 1003, which gives order 1003, and its own stepJsonName then replaces
 * guideStep_1003 with guideStep_1002. Each call makes new empty lists, so sections do not share
 * them.
 */
const section = (id: number, name: string, more: Partial<Section>): Section => ({
    id,
    name,
    order: id,
    force: 1,
    triggerType: 0,
    taskType: 0,
    noSaveGuild: 0,
    stepJsonName: `guideStep_${id}`,
    condition: [],
    finishCondition: [],
    finishOrCondition: [],
    stepRewards: {},
    ...more,
});

/** The first piece, once it is made, in each of its qualities. */
const forged = [1160001, 1160002, 1160003, 1160004, 1160005];

/** Items that let the gun fire by itself. */
const triggers = pveItem.rows.map(({ id }) => id);

/**
 * This one object sits in the conditions of many sections, so it must not be altered in place: a
 * change made for one would reach them all.
 */
const noPanel = act('noPanel');
/**
 * Lets the ChapterTask screen stay open, where noPanel would hold the section back. Chapter cards,
 * chapter rewards and the visits with a dose use it, as do 8600, 8750 and the reminder 100000.
 */
const notBusy = act('noPanel', { except: 'ChapterTask' });

/** Begins by itself in a chapter, once no screen is open. */
const inChapter = (id: number, chapter: number, name: string) =>
    section(id, name, {
        condition: [noPanel, act('checkChapterTask', { chapter: chapter - 1 })],
        finishCondition: [act('checkChapterTask', { chapter, finish: 1, beFinish: 1 })],
    });

/** Begins by itself when the task that leads to it is the next one. */
const forTask = (id: number, name: string, stepRewards: Section['stepRewards'] = {}) =>
    section(id, name, {
        condition: [noPanel, act('checkChapterTask', { taskId: taskOf(id) })],
        finishCondition: [act('checkChapterTask', { taskId: taskOf(id), finish: 1, beFinish: 1 })],
        stepRewards,
    });

/** Begins by itself when the reward of a chapter waits. */
const forReward = (id: number, chapter: number) =>
    section(id, `领取第${chapter}篇奖励`, {
        condition: [notBusy, act('checkChapterTask', { chapter, receive: true })],
        finishCondition: [act('checkChapterTask', { chapter, finish: 1, beFinish: 1 })],
    });

/** Begins by itself as soon as something can be done, in a chapter or later. */
const asSoonAs = (id: number, name: string, chapter: number, ...conditions: Item[]) =>
    section(id, name, { condition: [noPanel, act('checkChapterPieceId', { pieceId: chapter }), ...conditions] });

/** A visit with the next dose, whenever it is there, and until she has had it. */
const withDose = (id: number, times: number) =>
    section(id, `第${times}次治疗`, {
        noSaveGuild: 1,
        condition: [notBusy, act('checkChapterPieceId', { pieceId: 2 }), act('checkCureSecretary', { times })],
    });

/** The card of a chapter, before anything else happens in it. */
const card = (chapter: number) =>
    section(1000 + chapter, `第${chapter}篇`, {
        stepJsonName: 'guideStep_1002',
        condition: [
            notBusy,
            act('checkChapterTask', { taskId: taskId(chapter, chapters[chapter - 1]!.tasks[0]!.number) }),
        ],
        finishCondition: [act('checkChapterTask', { chapter, finish: 1, beFinish: 1 })],
    });

/** Begins when somebody asks for it, and covers nothing. */
const onRequest = (id: number, name: string, more: Partial<Section> = {}) =>
    section(id, name, { force: 2, triggerType: 1, ...more });

/** In the order in which they are tried. */
export const sections: Section[] = [
    section(1000, '丧尸来袭', { condition: [act('checkUIProxy', { cname: 'MainCity' }), noPanel] }),
    ...range(2, chapters.length).map(card),
    inChapter(1100, 1, '守住防线'),
    inChapter(1200, 1, '探望秘书'),
    forTask(1300, '机枪任务'),
    forTask(1400, '第二名英雄'),
    forTask(1500, '继续射击'),
    forTask(1600, '挂机收益', { giveItem: [item('新兵手册', 10)] }),
    forTask(1700, '英雄升级'),
    forReward(1750, 1),
    withDose(1800, 1),
    forTask(1900, '机枪任务'),
    forTask(1950, '打开宝箱'),
    forTask(2000, '英雄升到10级'),
    forTask(2100, '机枪任务'),
    forTask(2200, '挂机收益'),
    forTask(2300, '两名英雄'),
    forReward(2350, 2),
    withDose(2400, 2),
    onRequest(2600, '机枪任务'),
    section(2650, '积分宝箱', {
        condition: [
            act('noPanel', { except: 'PveBox' }),
            act('checkUIProxy', { cname: 'PveBox' }),
            act('checkIntegral'),
        ],
    }),
    onRequest(2700, '英雄升星'),
    onRequest(2800, '挂机收益'),
    onRequest(3000, '机枪任务'),
    onRequest(3001, '打开宝箱'),
    withDose(3100, 3),
    forTask(3200, '解锁银行'),
    withDose(3800, 4),
    inChapter(3850, 5, '休眠仓'),
    asSoonAs(3851, '图纸筒', 4, act('checkItem', { tlResId: [BLUEPRINTS] })),
    withDose(3900, 5),
    onRequest(3950, '去哪里挣钱', { condition: [act('checkUIProxy', { cname: 'MoneyInsufficient' })] }),
    withDose(4000, 6),
    withDose(4100, 7),
    withDose(4200, 8),
    withDose(4300, 9),
    withDose(4400, 10),
    withDose(4500, 11),
    withDose(4600, 12),
    onRequest(4700, '英雄达到等级'),
    onRequest(4800, '招募英雄'),
    onRequest(4900, '升级机枪'),
    onRequest(5000, '竞技场挑战'),
    inChapter(5400, 8, '分解碎片'),
    section(6050, '世界介绍', {
        condition: [noPanel, act('checkChapterTask', { taskId: taskNamed(9, '派英雄出征1次') })],
        finishCondition: [act('checkChapterTask', { chapter: 9, finish: 1, beFinish: 1 })],
    }),
    section(6100, '第一次出征', {
        condition: [noPanel, act('checkChapterTask', { taskId: taskNamed(9, '派英雄出征1次') })],
        finishCondition: [act('checkChapterTask', { chapter: 9, finish: 1, beFinish: 1 })],
    }),
    section(6200, '第一场战争', {
        condition: [noPanel, act('checkChapterTask', { chapter: 8 }), act('checkGuide', { sectionId: 6100 })],
        finishCondition: [act('checkChapterTask', { chapter: 9, finish: 1, beFinish: 1 })],
        stepRewards: { achievement: [{ resId: rowOf(roleProperty, 'achievement').id, number: 3000 }] },
    }),
    onRequest(6300, '攻城'),
    onRequest(6500, '荒野探险'),
    asSoonAs(6600, '视察', 10, act('checkCityReward')),
    onRequest(6700, '四种士兵'),
    onRequest(6800, '英雄遗迹'),
    onRequest(6900, '继续研究'),
    onRequest(7000, '打造装备'),
    section(8600, '秦溪加入', {
        condition: [notBusy, act('checkChapterTask', { chapter: 11 })],
        finishCondition: [act('checkChapterTask', { chapter: 12, finish: 1, beFinish: 1 })],
        stepRewards: { giveHero: [{ resId: heroes.秦溪.resId, number: 1 }] },
    }),
    section(8750, '第一件装备', {
        condition: [
            notBusy,
            act('checkChapterTask', { chapter: 13 }),
            act('checkEquip', { isNo: 1, tlResId: [1160000] }),
        ],
        finishCondition: [act('checkEquip', { tlResId: [1160000], beFinish: 1 })],
    }),
    asSoonAs(8700, '穿上装备', 13, act('checkEquip', { tlResId: forged })),
    asSoonAs(8751, '装备强化', 14, act('checkStrength')),
    asSoonAs(
        9000,
        '使用自动开火',
        5,
        act('checkChapterTask', { taskId: taskNamed(5, '防线推进到第12关'), finish: 1 }),
        act('checkItem', { tlResId: triggers }),
    ),
    // Nobody asks for it: it begins when soldiers wait in the barracks.
    onRequest(9001, '补充士兵', {
        condition: [
            noPanel,
            act('checkUIProxy', { cname: 'MainUIMinMap' }),
            act('checkLoopTime', { loopKey: 'guideStep_9001', time: 10_000 }),
            act('checkSoldiersGuide'),
        ],
    }),
    section(9002, '唤醒休眠仓', {
        condition: [noPanel, act('checkPve', { sectionId: 100 })],
        finishCondition: [act('checkLuckFinish', { beFinish: 1 })],
    }),
    asSoonAs(9003, '战术', 5, act('checkTactics')),
    inChapter(9004, 7, '竞技场'),
    asSoonAs(9005, '兵种科技', 9, act('checkSoldierTech')),
    onRequest(10001, '打开宝箱'),
    onRequest(10002, '银行取款'),
    onRequest(10004, '建造住宅'),
    onRequest(10005, '建造工业建筑'),
    onRequest(10006, '建造商业建筑'),
    onRequest(10007, '收取收益'),
    onRequest(10008, '军衔晋升'),
    onRequest(10009, '军衔特权'),
    onRequest(10010, '升级小木屋'),
    onRequest(10011, '提升技能'),
    onRequest(10012, '提升兵阶'),
    onRequest(10013, '训练士兵'),
    onRequest(10014, '研究科技'),
    onRequest(10015, '升级建筑'),
    onRequest(10016, '建筑升星'),
    onRequest(10017, '建筑升到2星'),
    onRequest(10022, '提高收入'),
    onRequest(10023, '英雄升到1星'),
    onRequest(10024, '缺的东西从哪来'),
    // From the third chapter on it is all that leads on; before, it helps whoever was interrupted.
    onRequest(100000, '篇章提醒', {
        condition: [
            notBusy,
            act('checkIsChapterTask'),
            act('checkLoopTime', { loopKey: 'guideStep_100000', time: 2000 }),
        ],
        finishCondition: [act('checkChapterTask', { chapter: 9, finish: 1 })],
    }),
];
