/*
 * Leads the player through the hero screens and the sleep pods as coroutines that point at buttons
 * and wait for game state to change. The hero scripts pick a hero or a piece from the cache, open
 * its screen through openHero, turn to a page where needed, act until a goal or an obstacle ends
 * it, then close what they opened. Progress is read from the cache and from the screens that are
 * open, so nothing is kept here between runs. The player may close a screen at nearly any moment,
 * which is why most waits also end on that.
 */
import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { LeftBtnType } from '#app/game/ctrl/mainUI/LayerMainUILeft';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { canHeroStarUp } from '#app/game/redDot/canGrow';
import { errandFor, goalOf } from '../errands';
import { soldiersToRaise } from '../lacks';
import { type Find, isOpen, type ScriptBase } from '../ScriptBase';
import { onHud } from './lineScripts';

/** The pages of a hero's screen, by their places. */
enum Page {
    /**
     * Places count from 0 and turnTo adds 1, so stars are child 3 of the list, skills child 4 and
     * soldiers child 5.
     */
    stars = 2,
    skills,
    soldiers,
}
/** Whole stars are shown on a screen of their own. */
const STEPS = 5;
const PODS = 3;

/** Opens the list of heroes, and one of them; without an id one who has tactics. */
function* openHero(at: ScriptBase, heroId?: number): Steps {
    const { heroList, heroMain } = DI.CtrlMgr.CtrlHero;
    const way = isOpen('BattlePVE') ? onHud('组件_菜单.按钮_英雄') : at.child('MainUIBottom', '按钮_功能_英雄');
    // An open HeroMain is kept as it is and heroId goes unused, so a caller that moves on to
    // another hero must close the screen first.
    if (!isOpen('HeroMain')) {
        if (!isOpen('HeroList')) UIMgr.instance.unLoadAll();
        yield* at.enter('HeroList', way, { isSpotlight: true });
        // Looked up only when called, since heroList.ui may not exist before the list is up.
        yield* at.enter('HeroMain', () => heroList.ui?.guide_getHeroCom(heroId));
    }
    yield* at.expect(() => heroMain.tabInitFinish);
}

const isClosed = (): boolean => !isOpen('HeroMain');
const onPage =
    (name: string): Find =>
    () =>
        DI.CtrlMgr.CtrlHero.heroMain.getRunningTab()?.ui?.com.tmone(name);

function* turnTo(at: ScriptBase, page: Page, tabName: string): Steps {
    const { heroMain } = DI.CtrlMgr.CtrlHero;
    // A closed screen counts as arrival, or the wait below would hang once the player leaves.
    // Callers that go on afterwards must check isClosed themselves.
    const isThere = (): boolean => (heroMain.runTabName === tabName && heroMain.tabInitFinish) || isClosed();
    yield* at.tap(at.child('HeroMain', 'list', page + 1), {}, isThere);
    yield* at.expect(isThere);
    yield* at.wait(300);
}

/**
 * Undefined for a hero the player lacks; callers put in a value that reads as "goal reached", so
 * their loops end.
 */
const owned = (heroId: number) => DI.CacheMgr.getCmdHero(heroId);
const podButton: Find = () => DI.CtrlMgr.CtrlMainUI.mainUILeft.ui?.getBtnByType(LeftBtnType.DORMANCY);

/** Of those whom a task asks for, the ones who lack least. */
function heroesToRaise(): { heroId: number; level: number }[] {
    const [asked] = errandFor(enumCondition.heroesAtLevel)?.completeCondition ?? [];
    if (!asked) return [];
    // Heroes already at the level count towards the number. With levels 12, 9 and 7 and a task for
    // two heroes at 10, this yields 12 and 9; heroLevelUp skips the first and raises the second.
    // The sort works on a copy, so the cache keeps its order.
    const best = DI.CacheMgr.getTlCmdHero().toSorted((a, b) => b.level - a.level);
    return best.slice(0, asked.number).map(({ resId }) => ({ heroId: resId, level: asked.subType }));
}

/** Steps on the screens of heroes. */
export const heroScripts = {
    /** Books for some heroes, until each has reached his level or none is left. Without names, for as many as a task asks for. */
    *heroLevelUp(at: ScriptBase, { tlResId, tlLevel = [] }: { tlResId?: number[]; tlLevel?: number[] }): Steps {
        // The two lists are paired by index, so each id needs its level at the same place. An
        // empty tlResId means no heroes at all, not those of a task.
        const wishes = tlResId?.map((heroId, i) => ({ heroId, level: tlLevel[i]! })) ?? heroesToRaise();
        for (const { heroId, level } of wishes) {
            // A hero who is not owned gets Infinity and is skipped.
            const isDone = (): boolean => (owned(heroId)?.level ?? Infinity) >= level;
            if (isDone()) continue;
            yield* openHero(at, heroId);
            yield* at.enter('HeroUpgradeLevel', onPage('btn_upgrade'));
            const books = at.child('HeroUpgradeLevel', 'btn_upgrade');
            // A grayed button ends the step as well; one that cannot be found does not count as
            // grayed.
            const isOver = (): boolean => isDone() || !isOpen('HeroUpgradeLevel') || !!books()?.grayed;
            yield* at.letUse(books, at.params, isOver);
            yield* at.wait(800);
            // Without this the next openHero would find HeroMain open and stay with the present
            // hero.
            UIMgr.instance.unLoadAll();
            yield* at.expect(isClosed);
        }
    },

    /** Up to a grade, whoever can come nearest to it. */
    *heroStarUp(at: ScriptBase, { grade: target }: { grade: number }): Steps {
        const below = DI.CacheMgr.getTlCmdHero().filter(({ resId, grade }) => grade < target && canHeroStarUp(resId));
        // Highest grade first: for a target of 10, grades 3 and 7 give the hero at 7. Those at 10
        // or above were filtered out before.
        const [best] = below.toSorted((a, b) => b.grade - a.grade);
        if (!best) return;
        const { resId } = best;
        yield* openHero(at, resId);
        yield* turnTo(at, Page.stars, 'HeroUpStar');
        const gradeNow = (): number => owned(resId)?.grade ?? target;
        while (gradeNow() < target && canHeroStarUp(resId) && !isClosed()) {
            // Read anew on each pass, so a tap counts only once the grade has passed this value.
            const before = gradeNow();
            const isRisen = (): boolean => gradeNow() > before || isClosed();
            yield* at.tap(onPage('按钮_升星'), at.params, isRisen);
            yield* at.expect(isRisen);
            // Going from 9 to 10 completes a star, as 10 % 5 is 0, and its screen must pass before
            // the next tap; going from 10 to 11 shows none.
            if (!isClosed() && gradeNow() % STEPS === 0) yield* at.letPass('HeroUpStarSucess');
        }
        if (isClosed()) return;
        yield* at.leave('HeroMain');
        UIMgr.instance.unLoadAll();
    },

    /** As many kinds of soldiers as a task asks for, each as far as he can pay. */
    *heroSoldiersUp(at: ScriptBase): Steps {
        const [asked] = errandFor(enumCondition.soldiersAtGrade)?.completeCondition ?? [];
        // Without such a task the list is empty, and only the closing call at the end runs.
        const wishes = asked ? soldiersToRaise(asked.number ?? 1, asked.subType) : [];
        for (const { heroId, row } of wishes) {
            const grade = asked!.subType;
            // A missing hero or row reads as already at the grade and is passed over. Rows count
            // from 0, the items on the page from 1, so row 0 is item1.
            const gradeNow = (): number => owned(heroId)?.cmdHeroSoldierInfo[row]?.grade ?? grade;
            if (gradeNow() >= grade) continue;
            yield* openHero(at, heroId);
            yield* turnTo(at, Page.soldiers, 'HeroSoldierGrade');
            const button = onPage(`item${row + 1}.按钮_升级`);
            yield* at.letUse(button, at.params, () => gradeNow() >= grade || isClosed() || !!button()?.grayed);
            if (isClosed()) return;
            // When all wishes concern one hero the screen stays open and openHero reuses it.
            // Otherwise it is closed after each wish, even if the next one is for the same hero.
            if (wishes.every((one) => one.heroId === heroId)) continue;
            UIMgr.instance.unLoadAll();
            yield* at.expect(isClosed);
        }
        yield* at.leaveAll('HeroMain');
    },

    /** Skills that can rise, as often as a task asks for, or once. */
    *heroSkillUp(at: ScriptBase): Steps {
        const { heroMain, heroSkillInfo } = DI.CtrlMgr.CtrlHero;
        const { ModelHero } = DI.ModelMgr;
        const heroes = ModelHero.getTlcmdHeroAfterSort();
        const hero = heroes.find(({ resId }) => ModelHero.checkHeroSkillRed(resId));
        // With no skill ready to rise, the first hero in the sorted list is opened anyway, and the
        // player just sees the page.
        yield* openHero(at, (hero ?? heroes[0])?.resId);
        yield* turnTo(at, Page.skills, 'HeroSkill');
        if (hero) {
            // Kept as text so that contents are compared; a held reference would equal itself if
            // the list were changed in place.
            const before = JSON.stringify(owned(hero.resId)?.tlCmdHeroSkillType);
            const isRisen = (): boolean => JSON.stringify(owned(hero.resId)?.tlCmdHeroSkillType) !== before;
            const isEnough = goalOf(enumCondition.skillLevels) ?? isRisen;
            yield* at.enter('HeroSkillInfo', () => heroMain.guide_getUpSkillCom());
            // Stops short of the goal when this hero has nothing left to raise or the player
            // closes the screen.
            const isOver = (): boolean =>
                isEnough() || !heroSkillInfo.isLoad || !ModelHero.checkHeroSkillRed(hero.resId);
            yield* at.letUse(at.child('HeroSkillInfo', '按钮_升级'), at.params, isOver);
            yield* at.leave('HeroSkillInfo');
        }
        yield* at.leaveAll('HeroMain');
    },

    /** The first piece of equipment finds its hero. */
    *heroEquit(at: ScriptBase, { resId }: { resId: number }): Steps {
        const piece = DI.CacheMgr.getTlCmdEquip().find(({ quality, heroId }) => quality > 0 && !heroId);
        if (!piece) return;
        // The piece only decides which slot is tapped: type 2 leads to com_equip2. The hero is the
        // one given by resId.
        const { type } = DI.Ref.RefMgrequip.getRef('resId', piece.resId)!;
        yield* openHero(at, resId);
        yield* at.enter('HeroEquipInfo', onPage(`com_equip${type}`));
        yield* at.tap(at.child('HeroEquipInfo', 'btn_oper'), at.params, () => !isOpen('HeroEquipInfo'));
        yield* at.expect(() => !isOpen('HeroEquipInfo'));
        yield* at.leaveAll('HeroMain');
    },

    *tactics(at: ScriptBase): Steps {
        yield* openHero(at);
        yield* at.enter('ProxyTacticsEntrance', at.child('HeroMain', '按钮_战术'));
        // True whether activation closed the screen or the player did, so leaving does not block
        // the script.
        const isLeft = (): boolean => !isOpen('ProxyTacticsEntrance');
        yield* at.tap(at.child('ProxyTacticsEntrance', '战术1', '按钮_激活'), {}, isLeft);
        yield* at.leaveAll('ProxyTacticsEntrance');
    },

    // ---- sleep pods

    /** Three heroes who have slept through the end of the world. */
    *guideLuckHero(at: ScriptBase): Steps {
        const { mainUILeft } = DI.CtrlMgr.CtrlMainUI;
        const { dormancy } = DI.CtrlMgr.CtrlDormancy;
        yield* at.run_try2City();
        // Undefined means not known yet, also while the ui is missing; false is an answer and ends
        // the wait.
        yield* at.expect(() => mainUILeft.ui?.hasPods !== undefined);
        // He may have found them himself.
        if (!mainUILeft.ui?.isShowDormancy) return;
        mainUILeft.guideDormancy = true;
        try {
            yield* at.say('talk_7', '2500_1_1');
            yield* at.say('talk_2', '2500_1_2');
            yield* at.say('talk_7', '2500_1_3');
        } finally {
            // Runs even when the talk throws or the coroutine is ended early, so the flag set
            // above is not left without its follow-up.
            mainUILeft.guide_fly();
        }
        yield* at.wait(1000);
        // They are gone after some days.
        if (!podButton()) return;
        yield* at.enter('Dormancy', podButton, { isSpotlight: true });
        yield* at.expect(() => dormancy.guideRequestFinish);
        yield* at.say('talk_7', '2500_1_4');
        yield* openPods(at);
        // openPods returns early when the player closes the screen, and the closing words would
        // then have nothing to refer to.
        if (!dormancy.isLoad) return;
        yield* at.say('talk_7', '2500_1_5');
        yield* at.say('talk_7', '2500_1_6');
        yield* at.leaveAll('Dormancy');
    },

    // Shares the path of guideLuckHero from the pod button on, but without the introduction or the
    // isShowDormancy check.
    *awakenLuckHero(at: ScriptBase): Steps {
        const { dormancy } = DI.CtrlMgr.CtrlDormancy;
        yield* at.run_try2City();
        yield* at.expect(() => DI.CtrlMgr.CtrlMainUI.mainUILeft.ui?.hasPods !== undefined);
        if (!podButton()) return;
        yield* at.enter('Dormancy', podButton, { isSpotlight: true });
        yield* at.expect(() => dormancy.guideRequestFinish);
        yield* at.say('talk_7', '9002_1_2');
        yield* openPods(at);
        yield* at.leaveAll('Dormancy');
    },
};

/** All that can be opened by now, unless the player leaves. */
function* openPods(at: ScriptBase): Steps {
    const { dormancy } = DI.CtrlMgr.CtrlDormancy;
    for (let pod = 1; pod <= PODS; pod++) {
        const button = at.child('Dormancy', 'list', pod, 'btn_open');
        // List children count from 1 and guide_checkIsOpen from 0, so pod 3 is asked for as 2.
        // Pods already open or without a visible button are skipped, which lets a later run carry
        // on with the rest.
        if (dormancy.guide_checkIsOpen(pod - 1) || !button()?.shown) continue;
        const isOpening = (): boolean => dormancy.guide_checkIsOpen(pod - 1) || !dormancy.isLoad;
        yield* at.tap(button, {}, isOpening);
        yield* at.until(() => dormancy.guideOpenFinish || !dormancy.isLoad);
        if (!dormancy.isLoad) return;
        yield* at.free(() => !isOpen('ProxyRewardGet'));
        // NewHero can follow the reward; checked without a pause, it might not be open yet and the
        // loop would move on to the next pod too soon.
        yield* at.wait(1000);
        yield* at.free(() => !isOpen('NewHero'));
    }
}
