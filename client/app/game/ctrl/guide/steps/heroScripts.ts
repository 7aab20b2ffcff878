import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { isOpen, type ScriptBase } from '../ScriptBase';
import { onHud } from './lineScripts';

/** The page of a hero's stars, and the row of its tab. */
const STARS = 2;
/** Whole stars are shown on a screen of their own. */
const STEPS = 5;

/** Opens the list of heroes, and one of them. */
function* openHero(at: ScriptBase, heroId?: number): Steps {
    const { heroList, heroMain } = DI.CtrlMgr.CtrlHero;
    if (isOpen('HeroMain')) return;
    const way = isOpen('BattlePVE') ? onHud('组件_菜单.按钮_英雄') : at.child('MainUIBottom', '按钮_功能_英雄');
    if (!isOpen('HeroList')) UIMgr.instance.unLoadAll();
    yield* at.enter('HeroList', way, { isSpotlight: true });
    yield* at.enter('HeroMain', () => heroList.ui?.guide_getHeroCom(heroId));
    yield* at.expect(() => heroMain.tabInitFinish);
}

const owned = (heroId: number) => DI.CacheMgr.getCmdHero(heroId);

/** Steps on the screens of heroes. */
export const heroScripts = {
    /** Books for some heroes, until each has reached his level or none is left. */
    *heroLevelUp(at: ScriptBase, { tlResId, tlLevel }: { tlResId: number[]; tlLevel: number[] }): Steps {
        for (const [i, heroId] of tlResId.entries()) {
            const isDone = (): boolean => (owned(heroId)?.level ?? Infinity) >= tlLevel[i]!;
            if (isDone()) continue;
            yield* openHero(at, heroId);
            yield* at.enter('HeroUpgradeLevel', () =>
                DI.CtrlMgr.CtrlHero.heroMain.getRunningTab()?.ui?.com.tmone('btn_upgrade'),
            );
            const books = at.child('HeroUpgradeLevel', 'btn_upgrade');
            const isOver = (): boolean => isDone() || !isOpen('HeroUpgradeLevel') || !!books()?.grayed;
            yield* at.letUse(books, at.params, isOver);
            yield* at.wait(800);
            UIMgr.instance.unLoadAll();
            yield* at.expect(() => !isOpen('HeroMain'));
        }
    },

    *heroStarUp(at: ScriptBase, { resId, grade }: { resId: number; grade: number | string }): Steps {
        const { heroMain } = DI.CtrlMgr.CtrlHero;
        yield* openHero(at, resId);
        const isClosed = (): boolean => !isOpen('HeroMain');
        const isThere = (): boolean => (heroMain.runTabName === 'HeroUpStar' && heroMain.tabInitFinish) || isClosed();
        yield* at.tap(at.child('HeroMain', 'list', STARS + 1), {}, isThere);
        yield* at.expect(isThere);
        const target = Number(grade);
        const gradeNow = (): number => owned(resId)?.grade ?? target;
        while (gradeNow() < target && !isClosed()) {
            const before = gradeNow();
            const isRisen = (): boolean => gradeNow() > before || isClosed();
            yield* at.tap(() => heroMain.getRunningTab()?.ui?.com.tmone('按钮_升星'), at.params, isRisen);
            yield* at.expect(isRisen);
            if (!isClosed() && gradeNow() % STEPS === 0) yield* at.letPass('HeroUpStarSucess');
        }
        if (isClosed()) return;
        yield* at.tap(at.child('HeroMain', 'com_pub_layer', 'btn_close'), {}, isClosed);
        UIMgr.instance.unLoadAll();
    },
};
