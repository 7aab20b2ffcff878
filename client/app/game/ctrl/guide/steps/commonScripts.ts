/*
 * General guide steps whose targets come as data: they tap, talk, wait, open screens, save
 * progress and play the opening scenes. The generators suspend until a condition holds, while the
 * plain functions act at once. Each is handed the running script, whose guideSectionMgr knows the
 * current section and keeps the parameters of the latest click.
 */
import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { UIProxyMgr } from '#framework/layer/UIProxyMgr';
import { find } from '#platform/ui/find';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FINISHED } from '#app/game/model/guide/guideRules';
import type { Focus } from '../GuideCom';
import { isOpen, type ScriptBase } from '../ScriptBase';

interface Screen {
    cname: string;
    /** One of its tabs. */
    tabName?: string;
}

/**
 * Only the first inner list of tlTlName is used, joined with dots: [['list', 0, 'btn']] becomes
 * the path list.0.btn. Without it the screen names its own target through getGuideCom.
 */
interface Click extends Focus, Screen {
    tlTlName?: readonly (readonly (string | number)[])[];
    /** The step is over as well when the player has closed the screen himself. */
    skip?: boolean;
}

/** Steps that belong to no feature. */
export const commonScripts = {
    *click(at: ScriptBase, params: Click): Steps {
        at.guideSectionMgr.clickParam = params;
        const { cname, tabName, tlTlName = [], skip } = params;
        const path = tlTlName[0]?.join('.');
        const target = (): Obj | null | undefined => {
            const proxy = UIMgr.instance.searchUIBaseProxy(cname, tabName);
            // No target until the screen has finished entering, so the guide does not point at
            // something still on the move.
            if (!proxy?.ui?.enterFinsh) return undefined;
            return path === undefined ? proxy.getGuideCom(params) : find(proxy.ui.com, path);
        };
        yield* at.tap(target, params, () => skip && !isOpen(cname));
    },

    /** Whoever is led the same way again has heard it. */
    *talk(at: ScriptBase, params: Parameters<ScriptBase['talk']>[0]): Steps {
        if (!DI.ModelMgr.ModelGuide.getIsFinish(at.guideSectionMgr.getRefId())) yield* at.talk(params);
    },

    saveGuide(at: ScriptBase): void {
        at.saveStep();
    },
    finishGuide({ guideSectionMgr }: ScriptBase): void {
        DI.ModelMgr.ModelGuide.saveGuide(guideSectionMgr.getRefId(), FINISHED);
    },
    saveLoopTime(_: ScriptBase, { loopKey }: { loopKey: string }): void {
        DI.ModelMgr.ModelGuide.saveLoopGuideTimeByKey(loopKey);
    },

    /** On the device's clock. */
    *delay(at: ScriptBase, { time }: { time: number }): Steps {
        // The end is fixed once and compared with the clock, so the length does not depend on how
        // often the coroutine is resumed.
        const end = TimeUtil.LocalNow() + time;
        yield* at.until(() => TimeUtil.LocalNow() >= end);
    },

    *openUI(at: ScriptBase, { cname, params }: { cname: string; params?: unknown }): Steps {
        UIProxyMgr.instance.find(cname).load(params);
        yield* at.expect(() => isOpen(cname));
    },
    // A number in the data: 0 waits until the screen is gone, anything else until it, or its tab,
    // has entered. It is renamed because it would hide the imported isOpen.
    *waitUI(at: ScriptBase, { cname, tabName, isOpen: opens }: Screen & { isOpen: number }): Steps {
        if (opens) yield* at.expect(() => UIMgr.instance.searchUIBaseProxy(cname, tabName)?.ui?.enterFinsh);
        else yield* at.free(() => !isOpen(cname));
    },

    /** The player opens his eyes, and is told where he is, before he sees anything to tap. */
    *wakeUp(at: ScriptBase): Steps {
        const { CtrlGuide, CtrlMainCity } = DI.CtrlMgr;
        CtrlMainCity.mainCityEcs.showWords(false);
        // The finally block also runs when the scene fails or is broken off, so the words over the
        // city do not stay hidden.
        try {
            CtrlGuide.GuideOpen.load();
            yield* at.letPass('GuideOpen');
            yield* commonScripts.showGuideChapter(at);
        } finally {
            CtrlMainCity.mainCityEcs.showWords(true);
        }
    },
    *showGuideChapter(at: ScriptBase): Steps {
        DI.CtrlMgr.CtrlGuide.showGuideChapter();
        yield* at.letPass('GuideShowChapter');
    },
    // Ends as soon as the warning is open; it is left standing for the steps that follow, until
    // removeWarn unloads it.
    *showWarn(at: ScriptBase): Steps {
        DI.CtrlMgr.CtrlGuide.guideShowWarn.load();
        yield* at.expect(() => isOpen('GuideShowWarn'));
    },
    *removeWarn(at: ScriptBase): Steps {
        DI.CtrlMgr.CtrlGuide.guideShowWarn.unload();
        yield* at.expect(() => !isOpen('GuideShowWarn'));
    },
};
