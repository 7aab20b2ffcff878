import type { Steps } from '#framework/task/Coroutine';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { find } from '#platform/ui/find';
import type { Goods } from '#app/ref/goodsRules';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { DI } from '#app/controller/DI';
import { type Arm, goalOf, idleArms } from '../errands';
import { battlefield, type Find, isOpen, type ScriptBase } from '../ScriptBase';
import { raiseLimit } from './rankScripts';

const PLACES = 5;
/** The finger points at the fight from below, and lies on nobody and no name. */
const BELOW_FIGHT = { flipx: 1, offsetX: 130, offsetY: 70 };
/** The section that tells what opened boxes are worth. */
const POINTS = 2650;
/** Milliseconds until the player may choose. */
const SUSPENSE = 3000;

/** Something on the screen of the defence line. */
export const onHud =
    (path: string): Find =>
    () => {
        const hud = battlefield()?.hud.guide_com();
        return hud && find(hud, path);
    };
const spot = { isSpotlight: true };

/** From 1; 0 when nobody's place is empty. */
function emptyPlace(): number {
    const team = battlefield()?.getTlCmdPveHeroInfo() ?? [];
    const isEmpty = (order: number): boolean => !team.find((place) => place.order === order)?.heroResId;
    return Array.from({ length: PLACES }, (_, i) => i + 1).find(isEmpty) ?? 0;
}

/** The player taps the field. His shots land anywhere in the group: the thumb stays where the finger is. */
function* letShoot(at: ScriptBase, isOver: () => boolean): Steps {
    const field = battlefield()!;
    field.randomFire = true;
    try {
        yield* at.letUse(
            onHud('位置_战场'),
            { ...at.params, ...BELOW_FIGHT, tips: FW.G_W('点击开始射击') },
            () => isOver() || !isOpen('BattlePVE'),
        );
    } finally {
        field.randomFire = false;
    }
}

const isAutomatic = (): boolean => !!battlefield()?.hud.guide_isAutoGun();

/** The player fires until it is enough. What waits unused comes first, and while the gun fires by itself the finger rests. */
export function* letFire(at: ScriptBase, isEnough: () => boolean): Steps {
    const isOver = (): boolean => isEnough() || !isOpen('BattlePVE');
    const unwanted = new Set<string>();
    while (!isOver()) {
        const arm = idleArms().find((one) => !unwanted.has(String(one)));
        if (arm) {
            const [kind, id] = arm;
            yield* USE[kind](at, id);
            if (idleArms().some((one) => String(one) === String(arm))) unwanted.add(String(arm));
        } else if (isAutomatic()) {
            const hasLeft = (): boolean => !!UIMgr.instance.getRunningByNotRedsident();
            yield* at.free(() => isOver() || !isAutomatic() || hasLeft());
            if (hasLeft()) yield* at.quit();
        } else yield* letShoot(at, () => isOver() || isAutomatic());
    }
}

/** Steps at the defence line. */
export const lineScripts = {
    *pveActibites(at: ScriptBase): Steps {
        yield* at.run_try2Pve();
    },

    /**
     * Shots until a task is done, or so many of them have hit; else as long as a task asks for them. The field stays open,
     * so that the thumb keeps its pace.
     */
    *clickGun(at: ScriptBase, { times = 0, taskId = 0 }: { times?: number; taskId?: number }): Steps {
        yield* at.run_try2Pve();
        const field = battlefield()!;
        const { ModelChapterTask } = DI.ModelMgr;
        const isTaskDone = (): boolean =>
            ModelChapterTask.getCmdTask(taskId)?.cmdTaskStatusEnum !== CmdTaskStatusEnum.TaskStatus_uncomplete;
        const isEnough = taskId ? isTaskDone : goalOf(enumCondition.gunHits, enumCondition.lineSection);
        field.guide_gunFileTime = times;
        try {
            yield* letShoot(at, () => (times || !isEnough ? !field.guide_gunFileTime : isEnough()));
        } finally {
            field.guide_gunFileTime = 0;
        }
    },

    /** As long as a task asks for it, or until something is found, with all that the player has. */
    *fire(at: ScriptBase, { isEnough: isFound }: { isEnough?: () => boolean }): Steps {
        yield* at.run_try2Pve();
        // Whoever has something new is shown it first.
        if (DI.CtrlMgr.CtrlGuide.hasNews()) return yield* at.quit();
        const isEnough = isFound ?? goalOf(enumCondition.gunHits, enumCondition.lineSection);
        if (isEnough) yield* letFire(at, isEnough);
    },

    /** One level more, or as many as a task asks for. */
    *levelGun(at: ScriptBase): Steps {
        const { pveGunLvUp } = DI.CtrlMgr.CtrlPve;
        const isDone = goalOf(enumCondition.gunLevel);
        yield* at.run_try2Pve();
        do {
            yield* lookAtGun(at);
            const next = (pveGunLvUp.ui?.curLv ?? 0) + 1;
            if (isDone && next > DI.CtrlMgr.CtrlMilitaryRank.maxPveWeaponLevel) {
                yield* at.leave('PveGunLvUp');
                return yield* raiseLimit(at, 'maxPveWeaponLevel', next);
            }
            // The button tells what is missing, too.
            if (pveGunLvUp.ui?.canlevel || isDone) yield* raiseGun(at);
            else pveGunLvUp.unload();
        } while (isDone && !isDone());
    },

    /** Sends a hero into the first empty place. */
    *pveHeroUp(at: ScriptBase, { resId, back }: { resId: number; back?: number }): Steps {
        yield* at.run_try2Pve();
        const isThere = battlefield()!
            .getTlCmdPveHeroInfo()
            .some(({ heroResId }) => heroResId === resId);
        const place = emptyPlace();
        if (!place || isThere || !DI.CacheMgr.getCmdHero(resId)) return;
        const { pveEditTeam } = DI.CtrlMgr.CtrlPve;
        yield* at.enter('PveEditTeam', onHud(`组件_菜单.list.${place}.按钮_上阵`));
        yield* at.expect(() => pveEditTeam.ui && !pveEditTeam.ui.requesting);
        const isClosed = (): boolean => !isOpen('PveEditTeam');
        const isUp = (): boolean => !!pveEditTeam.ui?.isIn(resId) || isClosed();
        yield* at.tap(() => pveEditTeam.ui?.guide_getHeroItem(resId), at.params, isUp);
        yield* at.expect(isUp);
        yield* at.tap(at.child('PveEditTeam', '按钮_保存编队'), {}, isClosed);
        yield* at.expect(isClosed);
        if (!back) return;
        battlefield()?.hud.guide_unProhibitBack();
        yield* at.tap(onHud('组件_菜单.按钮_回城'), spot, () => !isOpen('BattlePVE'));
    },

    *pveProfit(at: ScriptBase, { taskId }: { taskId?: number }): Steps {
        yield* at.run_try2Pve();
        const { pveHangReward } = DI.CtrlMgr.CtrlPve;
        yield* at.enter('PveHangReward', onHud('组件_菜单.按钮_收益'), spot);
        yield* at.expect(() => pveHangReward.requestFinish);
        const { rewards = '' } = at.refGuideStep;
        const gifts = at.guideSectionMgr.getRefGuideSection().stepRewards[rewards];
        if (gifts?.length) pveHangReward.tlGuideReward = gifts as Goods[];
        const isTaken = (): boolean => pveHangReward.receiveFinish || !isOpen('PveHangReward');
        yield* at.tap(at.child('PveHangReward', '按钮_领取'), {}, isTaken);
        if (taskId) void DI.ModelMgr.ModelChapterTask.requestTaskPieceComplete(taskId);
        yield* at.letPass('ProxyRewardGet');
        pveHangReward.unload();
        yield* at.expect(() => !isOpen('PveHangReward'));
    },

    /** Pages of the story, by their numbers. */
    *playGuideStroy(at: ScriptBase, pages: readonly number[]): Steps {
        DI.CtrlMgr.CtrlGuide.GuideStroy.load(pages);
        yield* at.letPass('GuideStroy');
    },

    /** The player decides what becomes of the secretary, and goes home to see her. */
    *playKillSecretary(at: ScriptBase): Steps {
        const { CtrlGuide } = DI.CtrlMgr;
        yield* at.run_try2Pve();
        CtrlGuide.showLayerKillSecretary();
        yield* at.expect(() => CtrlGuide.KillSecretary.ui?.isComplete);
        yield* at.wait(SUSPENSE);
        const choice = CtrlGuide.KillSecretary.ui!;
        choice.com.setSelectedPage('选项', '有');
        yield* at.free(() => choice.isChose);
        yield* at.say('talk_2', choice.choseKill ? '1100_6_2' : '1100_6_1');
        CtrlGuide.KillSecretary.unload();
        yield* at.expect(() => !isOpen('KillSecretary'));
        battlefield()?.hud.guide_unProhibitBack();
        yield* at.tap(onHud('组件_菜单.按钮_回城'), spot, () => !isOpen('BattlePVE'));
        CtrlGuide.setGunEffect(0);
        yield* at.expect(() => !isOpen('BattlePVE'));
    },

    /** A box to open, or the reward for the points that boxes have brought. */
    *openBox(at: ScriptBase, params: Boxes & { points?: number }): Steps {
        const { pveBox } = DI.CtrlMgr.CtrlPve;
        const way = isOpen('BattlePVE') ? onHud('组件_菜单.按钮_宝箱') : at.child('MainUIBottom', '按钮_功能_宝箱');
        if (!isOpen('PveBox')) UIMgr.instance.unLoadAll();
        yield* at.enter('PveBox', way, spot);
        yield* at.expect(() => pveBox.ui?.requestFinish);
        if (params.points) yield* takePoints(at);
        else yield* openBoxes(at, params);
    },

    /** The gun fires by itself for a while: the player is told what that is good for. */
    *pveAutoAttack(at: ScriptBase): Steps {
        yield* at.run_try2Pve();
        yield* at.wait(800);
        if (isOpen('ProxyRewardGet')) yield* at.free(() => !isOpen('ProxyRewardGet'));
        UIMgr.instance.unLoadAll();
        battlefield()?.hud.guide_unProhibitAutoGun();
        const [, trigger] = idleArms().find(([kind]) => kind === 'trigger') ?? [];
        if (!trigger) return;
        yield* at.say('talk_7', '9000_1_1');
        yield* USE.trigger(at, trigger);
        yield* at.say('talk_7', '9000_1_2');
    },
};

function* lookAtGun(at: ScriptBase): Steps {
    const { pveGunLvUp } = DI.CtrlMgr.CtrlPve;
    yield* at.enter('PveGunLvUp', onHud('组件_菜单.按钮_升级'), spot);
    yield* at.expect(() => pveGunLvUp.ui && !pveGunLvUp.ui.requesting);
}
/** Its screen closes by itself. */
function* raiseGun(at: ScriptBase): Steps {
    const isClosed = (): boolean => !isOpen('PveGunLvUp');
    yield* at.tap(at.child('PveGunLvUp', '按钮_升级'), {}, isClosed);
    yield* at.expect(isClosed);
    yield* at.wait(300);
}

/** How the player uses what waits. */
const USE: { readonly [Kind in Arm[0]]: (at: ScriptBase, id: number) => Steps } = {
    *gun(at) {
        yield* lookAtGun(at);
        yield* raiseGun(at);
    },
    hero: (at, resId) => lineScripts.pveHeroUp(at, { resId }),
    *trigger(at, id) {
        yield* at.enter('PveAutoAttack', onHud('组件_菜单.按钮_自动'), spot);
        const place = DI.Ref.RefMgrpveItem.getRefAll().findIndex((row) => row.id === id);
        const isOver = (): boolean => isAutomatic() || !isOpen('PveAutoAttack');
        // The first one is chosen already.
        if (place) yield* at.tap(at.child('PveAutoAttack', `item${place + 1}`), at.params, isOver);
        yield* at.tap(at.child('PveAutoAttack', '按钮_使用'), {}, isOver);
        yield* at.leave('PveAutoAttack');
    },
};

function* takePoints(at: ScriptBase): Steps {
    yield* at.wait(800);
    if (DI.CtrlMgr.CtrlPve.pveBox.playingEffect()) yield* seeReward(at);
    yield* at.say('talk_7', '2650_1_1');
    const isTaken = (): boolean => !DI.CtrlMgr.CtrlPve.pveBox.guidePoint();
    yield* at.tap(at.child('PveBox', '按钮_领取'), {}, isTaken);
    yield* seeReward(at);
    yield* at.leave('PveBox');
}

/** What was in the box, and whoever has come out of it. */
function* seeReward(at: ScriptBase): Steps {
    yield* at.letPass('ProxyRewardGet');
    yield* at.wait(1000);
    yield* at.free(() => !isOpen('NewHero'));
}

interface Boxes {
    resId?: number;
    sp?: number;
    /** Until then one box follows the other. */
    isEnough?: () => boolean;
}

/** Boxes, as many as a task asks for, or one. */
function* openBoxes(at: ScriptBase, { resId, sp, isEnough: isFound }: Boxes): Steps {
    const { pveBox } = DI.CtrlMgr.CtrlPve;
    const owns = (id: number): boolean => DI.ModelMgr.ModelBag.getBagItemNum(id) > 0;
    const nextBox = () => DI.Ref.RefMgrspecialBox.getRefAll().find((box) => owns(box.resId))?.resId;
    const isEnough = resId ? undefined : (isFound ?? goalOf(enumCondition.boxes));
    const isClosed = (): boolean => !isOpen('PveBox');
    do {
        const boxId = resId ?? nextBox();
        if (!boxId || !(sp || owns(boxId))) break;
        pveBox.guide(!!sp, boxId);
        const isOpening = (): boolean => pveBox.playingEffect() || isClosed();
        try {
            yield* at.tap(at.child('PveBox', '按钮_打开'), {}, isOpening);
            yield* at.expect(isOpening);
        } finally {
            // Whatever has come between: the next box is one of the player's own.
            if (!isOpening()) pveBox.guide(null, null);
        }
        // From here on the box is open, whatever happens.
        if (at.isForce) at.saveStep();
        yield* seeReward(at);
    } while (isEnough && !isEnough() && !isClosed());
    // Another section tells of the points, as long as the boxes are open.
    if (!at.isForce && pveBox.guidePoint() && !DI.ModelMgr.ModelGuide.getIsFinish(POINTS)) return;
    // Back to where the next task waits.
    yield* at.leave('PveBox');
}
