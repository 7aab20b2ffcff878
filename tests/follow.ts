import { expect } from 'vitest';
import { DI } from '#app/controller/DI';
import { FINISHED } from '#app/game/model/guide/guideRules';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { UIMgr } from '#framework/layer/UIMgr';
import { find } from '#platform/ui/find';
import type { Obj } from '#platform/ui/Obj';
import { runGm } from '#server/gm';
import type { Turn } from '#server/Turn';
import type { TestGame } from './TestGame';

/** What a player closes with a tap anywhere. */
const CLOSES = [
    'GuideDialog',
    'GuideShowChapter',
    'GuideStroy',
    'GuideOpen',
    'ProxyRewardGet',
    'NewHero',
    'ProxyBuildGetTip',
    'MainCityBuildingChangeSuccess',
    'BuildingStarUpSuccess',
    'HeroUpStarSucess',
    'EquipResult',
];
/** Offers that come between. */
const OFFERS = ['ProxyRechargeTriggerGift', 'FirstRechargeAct'];
/** Between two taps of a calm thumb. */
const PAUSE = 250;
const MOST_TAPS = 3000;
/** Longer than most people take for a congratulation. */
const READING = 6000;

/** Sections that begin by themselves, and again, once nothing else plays. */
const REMINDERS = [9001, 100_000];

/** Where the player sees that he should tap, if he does. */
export function pointedAt({ stage }: TestGame): { x: number; y: number } | undefined {
    const middle = (target: Obj) => target.localToGlobal(target.width / 2, target.height / 2);
    const guide = DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.gcom_guide;
    const top = UIMgr.instance.getRunningByNotRedsident();
    if (guide?.isInSight) return middle(guide.tm('组件_点击'));
    if (DI.CtrlMgr.CtrlGoto.getCustomGuideComParent()) return find(DI.guideRoot, 'way.动画_新手引导_手指')!;
    if (!top) return undefined;
    if (CLOSES.includes(top.className)) return { x: stage.width / 2, y: stage.height - 100 };
    if (OFFERS.includes(top.className)) return middle(find(top.ui!.com, '按钮_关闭')!);
    if (top.className === 'KillSecretary' && guide?.isAway) return middle(find(top.ui!.com, 'btn_save')!);
    return undefined;
}

/** Taps what is pointed at, if anything is. */
export function touchOnce(game: TestGame, at = pointedAt(game)): void {
    if (!at) return;
    game.stage.touches.begin(1, at.x, at.y);
    game.stage.touches.end(1, at.x, at.y);
}

/** Taps what is pointed at, and nothing else. A slow player reads for a while whatever isn't among what he has `read`. */
export async function follow(game: TestGame, isThere: () => unknown, read?: Set<string>): Promise<void> {
    for (let taps = 0; !isThere(); taps++) {
        expect(taps).toBeLessThan(MOST_TAPS);
        const { className = '' } = UIMgr.instance.getRunningByNotRedsident() ?? {};
        // Nobody speaks while a reward is shown.
        if (className.startsWith('Guide')) expect(UIMgr.instance.checkProxyByName('ProxyRewardGet')).toBe(false);
        if (CLOSES.includes(className) && read && !read.has(className)) {
            read.add(className);
            await game.run(READING);
        }
        touchOnce(game);
        await game.run(PAUSE);
    }
}

/** A player with plenty of everything, in a chapter, whom the tutorial has told all that it tells by itself. */
export function equip(turn: Turn, chapter: number): void {
    const { role, ref } = turn;
    role.isGuided = true;
    runGm(turn, 'superRole');
    runGm(turn, `jumpPiece ${chapter}`);
    for (const { id, triggerType } of ref.RefMgrguideSection.getRefAll()) {
        if (triggerType === 0) role.CmdGuide[id] = { sectionResId: id, stepResId: FINISHED };
    }
    role.counts[`${enumCondition.cures} 0`] = ref.RefMgrcureAida.getRefAll().length;
}

/** No screen is open, and only a reminder may point somewhere. */
export function isFree(game: TestGame): boolean {
    if (UIMgr.instance.getRunningByNotRedsident()) return false;
    const section = DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.getRefId();
    return section ? REMINDERS.includes(section) : !pointedAt(game);
}
