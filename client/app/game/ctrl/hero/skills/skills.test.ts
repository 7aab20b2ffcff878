/*
 * Plays the skill screens from tap to record: a test enters a prepared game, taps its way through
 * the layers and then reads the hero from the cache. The first test goes full circle and compares
 * the player's goods before and after; the second grants the price of one skill and expects that
 * one to be learned.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { SkillType } from '#app/ref/skillRules';
import { lackingFor, slotsWith, teachable } from '#app/game/model/hero/heroSkillRules';
import { grant } from '#server/player/goods';
import { TestGame } from '#tests/TestGame';

const BRIDGE_KEEPER = 610_001;
/**
 * A function, so that the cache is read anew after each step. Index 1 is the slot that the taps
 * call list.2, as they count from one.
 */
const slot = () => slotsWith(DI.CacheMgr.getCmdHero(BRIDGE_KEEPER)!, SkillType.front)[1]!;

test('a hero learns a skill, raises it and forgets it: all that was paid comes back', async () => {
    const game = await TestGame.enter('late', (turn) => {
        const fragments = turn.ref.RefMgrskill.getRefAll().flatMap(({ consume }) => consume[0] ?? []);
        // Many levels cost the same fragments; the set makes sure that an id is granted once.
        const ids = new Set(fragments.map(({ resId }) => resId).filter((resId) => resId > 800_000));
        grant(
            turn,
            [...ids].map((resId) => ({ resId, number: 500 })),
        );
    });
    const owned = () => [
        DI.CacheMgr.getCmdRole()!.power,
        DI.CacheMgr.getTlCmdFragment().map(({ resId, number }) => [resId, number]),
    ];
    // Read after the grant and before the first payment, or the comparison at the end would mean
    // nothing.
    const before = owned();
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER, index: 3 });
    main.tab.tap('list_tab.2');
    main.tab.tap('list.2.按钮_空');
    const learning = await game.screen('HeroChangeSkill');
    learning.tap('按钮_学习');
    learning.tap('按钮_学习');
    await game.run(500);
    expect(slot().level).toBe(1);

    main.tab.tap('list.2.按钮_空');
    const info = await game.screen('HeroSkillInfo');
    info.tap('按钮_升级');
    await game.run(500);
    expect([slot().level, info.page('可重置')]).toEqual([2, '是']);
    // Without this the last check would also pass if learning and raising had cost nothing.
    expect(owned()).not.toEqual(before);

    info.tap('按钮_重置');
    const forgetting = await game.screen('HeroResetSkill');
    forgetting.tap('item2');
    forgetting.tap('按钮_遗忘');
    const question = await game.screen('UseDiamondTips');
    question.tap('btn_ok');
    await game.run(1000);
    expect([slot().commonId, owned()]).toEqual([0, before]);
});

test('of all skills, the one is chosen for which there is enough', async () => {
    let plain = 0;
    const game = await TestGame.enter('late', (turn) => {
        const { ref, role } = turn;
        const hero = role.CmdHero[BRIDGE_KEEPER]!;
        const able = teachable(hero, SkillType.front, ref).filter((row) => !lackingFor(hero, row, ref).length);
        plain = able.toSorted((a, b) => a.quality - b.quality)[0]!.resId;
        // The chosen row is level 0, whose id is also the commonId; the price of level 1 stands in
        // the row after it.
        grant(turn, ref.RefMgrskill.getRef('resId', plain + 1)!.consume);
    });
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER, index: 3 });
    main.tab.tap('list_tab.2');
    main.tab.tap('list.2.按钮_空');
    (await game.screen('HeroChangeSkill')).tap('按钮_学习');
    await game.until(() => slot().commonId === plain);
});
