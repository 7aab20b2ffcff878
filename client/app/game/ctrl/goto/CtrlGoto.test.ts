/*
 * Runs jumps through CtrlGoto in a new game and checks where they end: in a tip, a window, or
 * silently on a map. It also compares the table of targets with the chapter and rank tables, and
 * tests how long the pointing finger lives. Every test gets its own game, and tips are collected
 * in an array instead of being shown.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { isOpen } from '#app/game/model/functionLimit/functionLimitRules';
import { UIMgr } from '#framework/layer/UIMgr';
import { Com } from '#platform/ui/Com';
import { TestGame } from '#tests/TestGame';
import type { CtrlGoto } from './CtrlGoto';
import { gotoTargets } from './gotoTargets';

type GotoKey = RefRows['goto']['key'];

let game: TestGame;
let goto: CtrlGoto;
let tips: string[];
beforeEach(async () => {
    game = await TestGame.enter('new', ({ role }) => {
        // There is a city to go to.
        role.pieceId = 4;
    });
    goto = DI.CtrlMgr.CtrlGoto;
    tips = [];
    const spy = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip').mockImplementation((text) => void tips.push(text));
    // Vitest runs a function returned from beforeEach after the test, so the real showTip is back
    // before the next one.
    return () => spy.mockRestore();
});

// The columns are title, key, expected first tip, and whether the screen opened before stays. Only
// a row whose condition fails keeps it: gotoFunction then never reaches gotoView, which closes all
// screens.
test.each<[string, GotoKey, string | undefined, boolean]>([
    ['a feature that is closed to the player', 'duplicate', '篇章第12篇解锁英雄遗迹', true],
    ['an offer that has yet to begin', 'castTreasure', '活动未开启', false],
    ['a target that is only a text', 'chapter', '获得未开启', false],
    ['one that the player finds himself', 'industry', undefined, false],
])('going to %s', async (_, key, tip, staysOpen) => {
    const screen = await game.open('ProxyTip', { tip: '？' });
    goto.gotoFunction(key);
    await game.run(100);
    expect([tips[0], !!screen.proxy.ui]).toEqual([tip, staysOpen]);
});

test('every way leads to a window or a word, to the defence line, or to the city that is there already', async () => {
    const silent: string[] = [];
    for (const { key } of DI.Ref.RefMgrgoto.getRefAll()) {
        // Emptied for each row, or one tip would excuse every silent row after it.
        tips = [];
        goto.gotoFunction(key);
        await game.run(100);
        await game.until(() => !UIMgr.instance.isWorking());
        if (!tips.length && !UIMgr.instance.getRunningByNotRedsident()) silent.push(key);
    }
    const city = ['mainCity', 'moneyIncomeRate', 'collectMoney'];
    const onMap = [
        'industry',
        'discountShop',
        'limitFreeShop',
        'singleCharge',
        'totalCharge',
        'rechargeContinuityGift2',
    ];
    // An exact match: a row that newly does nothing fails here, and so does a listed one that
    // begins to show something.
    expect(silent.toSorted()).toEqual([...city, 'pve', ...onMap].toSorted());
});

test('chapters and ranks lead only to places that are open by then', () => {
    const { RefMgrfunctionLimit, RefMgrgoto, RefMgrmilitaryTask, RefMgrpieceTask } = DI.Ref;
    const closed = RefMgrpieceTask.getRefAll().filter(({ chapterId: pieceId, gotoParam: { key } }) => {
        // The least that a player at the task's chapter can have: no properties and nothing
        // finished.
        const progress = { pieceId, getProperty: () => 0, isFinished: () => false };
        if (!key) return false;
        const limits = RefMgrgoto.getRef('key', key).condition;
        const isReached = limits.every(({ params }) =>
            isOpen(RefMgrfunctionLimit.getRef('key', params.value), progress),
        );
        return !(gotoTargets[key] && isReached);
    });
    const unknown = RefMgrmilitaryTask.getRefAll().filter(({ gotoKey }) => gotoKey && !gotoTargets[gotoKey]);
    // Compares names rather than a count, so a failure tells which tasks are wrong.
    expect([...closed.map(({ detail }) => detail), ...unknown.map(({ name }) => name)]).toEqual([]);
});

test('the finger goes with the next touch, and nobody else is disturbed', async () => {
    const { root, touches } = game.stage;
    const target = root.addChild(new Com().setPosition(100, 200).setSize(60, 40));
    let touched = 0;
    const count = (): void => void touched++;
    root.setOn('touchBegin', count, undefined, true);
    goto.addCustomGuideCom(target);
    // The second call replaces the first overlay, so a single touch must leave none.
    goto.addCustomGuideCom(target);
    const finger = (goto.getCustomGuideComParent()!.getChildAt(0) as Com).tm('动画_新手引导_手指');
    // The middle of the target: 100 + 60 / 2 = 130 and 200 + 40 / 2 = 220.
    expect([finger.shown, finger.x, finger.y]).toEqual([true, 130, 220]);
    for (const y of [1300, 1200]) {
        touches.begin(1, 10, y);
        touches.end(1, 10, y);
        expect(goto.getCustomGuideComParent()).toBeUndefined();
    }
    // Both touches arrive, the one that removes the finger and the one after it.
    expect(touched).toBe(2);
    root.removeOn('touchBegin', count, undefined, true);
    target.destroy();
});

test('a finger that waits for its target is forgotten when the player goes elsewhere', async () => {
    let looks = 0;
    const find = (): undefined => void looks++;
    void goto.pointAt(find);
    await game.run(50);
    goto.gotoFunction('industry');
    await game.run(50);
    const before = looks;
    await game.run(50);
    // More than one look shows that it kept searching; an unchanged count shows that the jump
    // ended the search.
    expect([before > 1, looks]).toEqual([true, before]);
});
