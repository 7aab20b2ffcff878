import type { Steps } from '#framework/task/Coroutine';
import { UIProxyMgr } from '#framework/layer/UIProxyMgr';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { Focus } from '../GuideCom';
import { isOpen, type ScriptBase } from '../ScriptBase';

const FINISHED = -1;

interface Click extends Focus {
    cname: string;
    tabName?: string;
    tlTlName?: readonly (readonly (string | number)[])[];
    /** The step is over as well when the player has closed the screen himself. */
    skip?: boolean;
}

/** Steps that belong to no feature. */
export const commonScripts = {
    *click(at: ScriptBase, params: Click): Steps {
        at.guideSectionMgr.clickParam = params;
        const { cname, tlTlName = [], skip } = params;
        const [path] = tlTlName;
        const find = path
            ? at.child(cname, ...path)
            : () => UIProxyMgr.instance.getUIProxyByName(cname)?.getGuideCom(params);
        yield* at.tap(find, params, () => skip && !isOpen(cname));
    },

    talk: (at: ScriptBase, params: Parameters<ScriptBase['talk']>[0]) => at.talk(params),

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
        const end = TimeUtil.LocalNow() + time;
        yield* at.until(() => TimeUtil.LocalNow() >= end);
    },

    *openUI(at: ScriptBase, { cname, params }: { cname: string; params?: unknown }): Steps {
        UIProxyMgr.instance.find(cname).load(params);
        yield* at.expect(() => isOpen(cname));
    },
    *waitUI(at: ScriptBase, { cname, isOpen: opens }: { cname: string; isOpen: number }): Steps {
        if (opens) yield* at.expect(() => isOpen(cname));
        else yield* at.free(() => !isOpen(cname));
    },

    *showGuideChapter(at: ScriptBase): Steps {
        DI.CtrlMgr.CtrlGuide.showGuideChapter();
        yield* at.letPass('GuideShowChapter');
    },
    *showWarn(at: ScriptBase): Steps {
        DI.CtrlMgr.CtrlGuide.guideShowWarn.load();
        yield* at.expect(() => isOpen('GuideShowWarn'));
    },
    *removeWarn(at: ScriptBase): Steps {
        DI.CtrlMgr.CtrlGuide.guideShowWarn.unload();
        yield* at.expect(() => !isOpen('GuideShowWarn'));
    },
};
