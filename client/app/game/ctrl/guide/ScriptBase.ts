import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { YieldUntil } from '#framework/task/YieldUntil';
import { Stage } from '#platform/stage/Stage';
import { isShown } from '#platform/stage/Touches';
import { find } from '#platform/ui/find';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { TimeUtil } from '#app/utils/TimeUtil';
import { callButton } from '#app/game/ctrl/mainUI/mainButtons';
import type { BattlePVE } from '#battlePVE/SceneBattlePVE';
import type { Focus } from './GuideCom';
import type { GuideSectionMgr } from './GuideSectionMgr';
import type { Talk } from './LayerGuideDialog';

/** Milliseconds after which something doesn't come any more, whatever loads not counted. */
const PATIENCE = 10_000;
/** Milliseconds after which a player who doesn't look at what is pointed at has gone elsewhere. */
const AWAY = 4000;
/** A frame counts for no more: nobody goes anywhere while the phone sleeps, or halts as it is turned. */
const HITCH = 500;
/** Milliseconds until map and bars have found their places on a phone that was turned. */
const TURNING = 300;

/** A row of the steps of any section. */
export type GuideStep = RefRows['guideStep_1000'];
/** Finds what is to be pointed at; nothing as long as it isn't there. */
export type Find = () => Obj | null | undefined;

export const isOpen = (name: string): boolean => UIMgr.instance.checkProxyByName(name);
const never = (): boolean => false;

/** The step can't go on: something that it needs hasn't come. */
export class GuideStuck extends Error {}

/** What all steps of the tutorial are made of: waiting, pointing, and leading to a place. */
export class ScriptBase {
    constructor(
        readonly guideSectionMgr: GuideSectionMgr,
        readonly refGuideStep: GuideStep,
        readonly params: Focus & { readonly force?: number },
    ) {}

    /** The player can do nothing but what is pointed at. */
    get isForce(): boolean {
        return this.guideSectionMgr.getRefGuideSection().force === 1 || this.params.force === 1;
    }

    // ---- waiting

    /** For what the player sees: it takes as long as he likes. */
    *until(holds: () => unknown): Steps {
        yield YieldUntil.getOrCreate(this, holds);
    }

    *wait(ms: number): Steps {
        const end = TimeUtil.now() + ms;
        yield* this.until(() => TimeUtil.now() >= end);
    }

    /** For what must come by itself. */
    *expect(holds: () => unknown): Steps {
        const isLate = patience();
        let isThere = false;
        yield* this.until(() => (isThere = !!holds()) || isLate());
        if (!isThere) throw new GuideStuck(`waited in vain for ${String(holds)}`);
    }

    /** The section goes on after this step from now on. */
    saveStep(): void {
        DI.ModelMgr.ModelGuide.saveGuide(this.guideSectionMgr.getRefId(), this.refGuideStep.id);
    }

    /** What loads first. */
    *await<T>(promise: Promise<T>): Generator<YieldUntil, T, void> {
        let value: T | undefined;
        let hasFailed = false;
        promise.then(
            (got) => (value = got),
            () => (hasFailed = true),
        );
        yield YieldUntil.getOrCreate(this, () => value !== undefined || hasFailed);
        if (hasFailed) throw new GuideStuck('nothing has loaded');
        return value!;
    }

    /** Ends the section; it begins anew when its conditions hold again. */
    quit(): Steps {
        this.guideSectionMgr.isQuickGuide = true;
        return this.until(never);
    }

    // ---- pointing

    /** Points at something until the player has tapped it, or until that isn't needed any more. */
    *tap(target: Find, focus: Focus = this.params, isOver: () => unknown = never): Steps {
        const com = this.guideSectionMgr.showGuideCom(this.isForce);
        let isTapped = false;
        com.onTap = () => (isTapped = true);
        const found = yield* this.follow(target, focus, () => isTapped || isOver());
        if (!isTapped || !found) return;
        Stage.current.touches.simulateClick(found);
        DI.CtrlMgr.CtrlGuide.noteTap();
    }

    /** Points at something that the player uses himself, as often as he likes, until that is done. */
    *letUse(target: Find, focus: Focus, isDone: () => unknown): Steps {
        const com = this.guideSectionMgr.showGuideCom(this.isForce);
        com.isHole = true;
        try {
            yield* this.follow(target, focus, isDone);
            DI.CtrlMgr.CtrlGuide.noteTap();
        } finally {
            com.isHole = false;
            // Nobody pays for more than he was sent for, because he holds a button a moment longer.
            Stage.current.touches.stopHolding();
        }
    }

    private *follow(target: Find, focus: Focus, isDone: () => unknown): Generator<YieldUntil, Obj | undefined, void> {
        const com = this.guideSectionMgr.showGuideCom(this.isForce);
        let found: Obj | null | undefined;
        const { isForce } = this;
        let isLate = patience();
        let isLost = false;
        let lastFrame = TimeUtil.now();
        let awayFor = 0;
        let stage = shapeOfStage();
        let turnedAt = 0;
        yield YieldUntil.getOrCreate(this, () => {
            if (isDone()) return true;
            awayFor += Math.min(TimeUtil.now() - lastFrame, HITCH);
            lastFrame = TimeUtil.now();
            // What is pointed at stays while something loads, but nothing new is looked for.
            if (!found || !isBusy()) found = isBusy() ? undefined : target();
            if (found && isShown(found)) {
                com.isAway = UIMgr.instance.isCovered(found);
                if (com.isAway) com.hide();
                else com.point(found, focus);
                isLate = patience();
                if (stage !== shapeOfStage()) {
                    stage = shapeOfStage();
                    turnedAt = TimeUtil.now();
                }
                // He may look elsewhere on a map. A phone that was turned has taken the target from him.
                if (!com.isInSight) {
                    if (!com.isAway && (isForce || turnedAt)) DI.map?.reveal(found);
                } else if (turnedAt && TimeUtil.now() - turnedAt > TURNING) {
                    turnedAt = 0;
                    // Or it lies under one of the bars, which have moved, too.
                    const { x, y } = found.localToGlobal(found.width / 2, found.height / 2);
                    if (UIMgr.instance.hasBarAt(x, y)) DI.map?.reveal(found);
                }
                // What has come by itself may be read as long as he likes.
                if (com.isInSight || (com.isAway && !com.hasStrayed)) awayFor = 0;
            } else {
                if (found) callButton(found);
                com.hide();
                isLost = isLate();
            }
            // Whoever isn't held may do something else.
            if (!isForce && !isBusy() && awayFor > AWAY) this.guideSectionMgr.isQuickGuide = true;
            return isLost;
        });
        com.hide();
        com.isAway = false;
        if (isLost) throw new GuideStuck(`found nothing at ${String(target)}`);
        return found ?? undefined;
    }

    /** Something on a screen, by its path there: children, and rows of lists from 1. */
    child(name: string, ...path: (string | number)[]): Find {
        return () => {
            const { ui } = UIMgr.instance.getProxyByName(name) ?? {};
            return ui?.enterFinsh ? find(ui.com, path.join('.')) : undefined;
        };
    }

    // ---- screens

    /** Points at the way to a screen until it is open. */
    *enter(name: string, way: Find, focus?: Focus): Steps {
        if (!isOpen(name)) yield* this.tap(way, focus, () => isOpen(name));
        yield* this.expect(() => UIMgr.instance.getProxyByName(name)?.ui?.isComplete && !UIMgr.instance.isWorking());
    }

    /** Points at the way out of a screen until it is closed. */
    *leave(name: string): Steps {
        const isClosed = (): boolean => !isOpen(name);
        yield* this.tap(this.child(name, 'com_pub_layer', 'btn_close'), {}, isClosed);
        yield* this.expect(isClosed);
    }

    /** The same, and back to the map: those below it close, too. */
    *leaveAll(name: string): Steps {
        yield* this.leave(name);
        UIMgr.instance.unLoadAll();
        yield* this.expect(() => !UIMgr.instance.getRunningByNotRedsident());
    }

    /** Lets the player use a screen that comes by itself, until he has closed it. */
    *letPass(name: string): Steps {
        yield* this.expect(() => isOpen(name));
        yield* this.free(() => !isOpen(name));
    }

    /** The player may touch whatever he likes. */
    *free(isOver: () => unknown): Steps {
        const com = this.guideSectionMgr.showGuideCom(this.isForce);
        com.isAway = true;
        try {
            yield* this.until(isOver);
        } finally {
            com.isAway = false;
        }
    }

    *talk(params: Pick<Talk, 'tlTalk'>): Steps {
        DI.CtrlMgr.CtrlGuide.showPanelDialog({ ...params, canClose: 1, chuantou: 0 });
        yield* this.letPass('GuideDialog');
    }
    /** A line of one of the speakers. */
    say(speaker: `talk_${number}`, line: string): Steps {
        return this.talk({ tlTalk: [{ obj: speaker, desc: `talk_desc_${line}` }] });
    }

    // ---- places

    /** Brings the city up, with its bars. */
    *run_try2City(): Steps {
        const { CtrlGoto, CtrlMainCity, CtrlPve } = DI.CtrlMgr;
        if (isOpen('BattlePVE')) {
            CtrlPve.unlockCity();
            void CtrlPve.leaveBattle();
        } else if (!CtrlMainCity.mainCity.isLoad) CtrlGoto.gotoFunction('mainCity');
        yield* this.expect(
            () => !isOpen('BattlePVE') && CtrlMainCity.isMainCityEnterFinish && isOpen('MainUIBottom') && !isBusy(),
        );
    }

    /** Brings the defence line up: the player goes there himself, through the gate. */
    *run_try2Pve(): Steps {
        if (!isOpen('BattlePVE')) {
            yield* this.run_try2City();
            UIMgr.instance.unLoadAll();
            const { mainCityEcs } = DI.CtrlMgr.CtrlMainCity;
            const gate: Find = () => mainCityEcs.mainCityDecorateAboveBuildingSystem?.guide_Com().tm('组件_副本入口');
            const at = gate();
            if (at) mainCityEcs.cameraAtMapPos(at.x + at.width / 2, at.y + at.height / 2);
            yield* this.wait(400);
            yield* this.enter('BattlePVE', gate, { isSpotlight: true });
        }
        yield* this.expect(() => !isBusy() && battlefield()?.canFire);
    }
}

/** The defence line, while it is open. */
export const battlefield = () => (UIMgr.instance.getProxyByName('BattlePVE') as BattlePVE | null)?.battleECS;

const shapeOfStage = (): number => Stage.current.width / Stage.current.height;

/** Something loads, or screens are about to change. */
export function isBusy(): boolean {
    const { CtrlLoading } = DI.CtrlMgr;
    return UIMgr.instance.isWorking() || CtrlLoading.isWaiting || !!CtrlLoading.loadingViewCom;
}

/** True once a wait has been too long. Only idle time counts. */
function patience(): () => boolean {
    let since = TimeUtil.now();
    return () => {
        if (isBusy()) since = TimeUtil.now();
        return TimeUtil.now() - since > PATIENCE;
    };
}
