/*
 * Plays a soldier's actions in a running test game and checks which one is seen: what waits, what
 * is dropped and what replaces what. Each test begins with a new figure whose pictures have yet to
 * load, so it first waits until `seen` names something. After that, time passes only as far as a
 * test lets the game run.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { UIPackageProxy } from '#framework/fgui/UIPackageProxy';
import { Log } from '#framework/log/Log';
import type { Com } from '#platform/ui/Com';
import { UIPackage } from '#platform/ui/UIPackage';
import { TestGame } from '#tests/TestGame';
import { DI } from '#app/controller/DI';
import { SoldierAni } from './SoldierAni';
import { SoldierAniPlayAction } from './SoldierAniPlayAction';

const { idle, over } = SoldierAniPlayAction;
const INFANTRY = 500001;
/** Longer than any action. */
const ACTION = 1000;

let game: TestGame;
let soldier: SoldierAni;

beforeEach(async () => {
    game = await TestGame.start();
    await DI.Ref.RefMgrsoldierLevel.preloadRef();
    FairyMgr.instance.removeUnUsedByUrl('ui://soldierAni_步兵守军_正面/');
    soldier = SoldierAni.create(INFANTRY, 1, true);
});
afterEach(() => soldier.destroy());

/** What the figure is seen doing. */
function seen(): string {
    // Hidden components add nothing, so the result is empty, and `until` goes on waiting, while
    // nothing shows. Two visible ones would give two names with a comma, so comparing with one
    // name also proves that the other is gone.
    const { container } = soldier;
    const coms = Array.from({ length: container.numChildren }, (_, i) => container.getChildAt(i) as Com);
    return coms.flatMap((com) => (com.visible ? FairyMgr.instance.getItemInfoByUrl(com.url)!.n : [])).join();
}

test('what is asked for too early waits until the pictures are there; only the newest loop is played', async () => {
    soldier.playMove();
    soldier.playIdle();
    expect(seen()).toBe('');
    await game.until(seen);
    expect([seen(), soldier.container.numChildren]).toEqual(['com_正面_待机', 1]);
    // The loop that is already playing isn't begun again, hence false; another loop takes over at
    // once.
    expect([soldier.playIdle(), soldier.playByName('move'), seen()]).toEqual([false, true, 'com_正面_移动']);
    await game.run(3 * ACTION);
    expect(seen()).toBe('com_正面_移动');
});

test('an attack is never cut short: others wait for its end, or are dropped', async () => {
    const warn = vi.spyOn(Log.inst, 'warn').mockImplementation(() => {});
    soldier.playIdle();
    await game.until(seen);
    // False means here that the action didn't begin at once. The second attack and the death still
    // come: after 1000 the second attack is seen, after 2000 the death, which then stays.
    expect([soldier.playAttack(), soldier.playAttack(), soldier.playOver()]).toEqual([true, false, false]);
    // With true as the third argument the action is dropped with a warning instead of waiting.
    expect([soldier.play(idle, null, true), warn.mock.lastCall?.[1]]).toEqual([false, '动作播放中: ']);
    await game.run(ACTION);
    expect(seen()).toBe('com_正面_攻击');
    await game.run(ACTION);
    expect(seen()).toBe('com_正面_死亡');
    await game.run(ACTION);
    expect(seen()).toBe('com_正面_死亡');

    // An attack after the death plays at once and ends in idling.
    soldier.playAttack();
    await game.run(ACTION);
    expect(seen()).toBe('com_正面_待机');
});

test('who finds the pictures there begins at once, and his attack is not cut short either', async () => {
    soldier.playIdle();
    await game.until(seen);
    // Only the next query is answered this way, so that the new figure finds its pictures loaded
    // from the start.
    vi.spyOn(UIPackageProxy.prototype, 'isLoadFinish').mockReturnValueOnce(true);
    soldier.destroy();
    soldier = SoldierAni.create(INFANTRY, 1, true);
    expect([soldier.playAttack(), soldier.playIdle()]).toEqual([true, false]);
    await game.run(ACTION / 2);
    expect(seen()).toBe('com_正面_攻击');
});

test('what follows a death waits for its gate', async () => {
    soldier.playAttack();
    await game.until(seen);
    // The gate never opens by itself, so the attack behind it is still waiting after 3000.
    // `playOverFinish` lets it begin, and returns false once nothing is held back.
    soldier.play(over, null, false, () => false);
    soldier.playAttack();
    await game.run(3 * ACTION);
    expect(seen()).toBe('com_正面_死亡');
    expect([soldier.playOverFinish(), seen(), soldier.playOverFinish()]).toEqual([true, 'com_正面_攻击', false]);
});

test('an animation stays loaded as long as somebody shows it', async () => {
    soldier.playIdle();
    await game.until(seen);
    const isLoaded = () => !!UIPackage.get('soldierAni_步兵守军_正面');
    SoldierAni.removeBattleSoldierRes();
    expect(isLoaded()).toBe(true);
    // `afterEach` destroys this figure a second time, so `destroy` has to bear being repeated.
    soldier.destroy();
    SoldierAni.removeBattleSoldierRes();
    expect([isLoaded(), soldier.playMove()]).toEqual([false, false]);
});
