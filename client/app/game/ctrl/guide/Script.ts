/*
 * Joins the script tables of the tutorial into one and runs the entries of a step against it. Each
 * entry gets a fresh ScriptBase with its own parameters, while the one shared Script keeps nothing
 * about a section.
 */
import { ScriptObject } from '#framework/base/ScriptObject';
import type { Steps } from '#framework/task/Coroutine';
import type { GuideSectionMgr } from './GuideSectionMgr';
import { type GuideStep, ScriptBase } from './ScriptBase';
import { buildingScripts } from './steps/buildingScripts';
import { cityScripts } from './steps/cityScripts';
import { commonScripts } from './steps/commonScripts';
import { featureScripts } from './steps/featureScripts';
import { heroScripts } from './steps/heroScripts';
import { lineScripts } from './steps/lineScripts';
import { rankScripts } from './steps/rankScripts';
import { sourceScripts } from './steps/sourceScripts';
import { taskScripts } from './steps/taskScripts';
import { worldScripts } from './steps/worldScripts';

/** What a step does, by the name that tables use. */
export type Scripts = Record<string, (at: ScriptBase, params: any) => Steps | void>;

/**
 * A name that occurs in two tables is taken from the one spread later.
 */
export const scripts: Scripts = {
    ...commonScripts,
    ...taskScripts,
    ...lineScripts,
    ...heroScripts,
    ...rankScripts,
    ...cityScripts,
    ...buildingScripts,
    ...worldScripts,
    ...featureScripts,
    ...sourceScripts,
};

/** Plays one step of a section: all that it lists, one after the other. */
export class Script extends ScriptObject {
    static override readonly __cname = 'Script';
    private static made: Script | undefined;
    static get instance(): Script {
        return (this.made ??= new Script());
    }

    /**
     * Errors are not caught here: they reach playGuideStep_cor in GuideSectionMgr, which may run
     * the step again from its first entry, so entries that were already done are repeated.
     */
    *run_cor(step: GuideStep, sectionMgr: GuideSectionMgr): Steps {
        for (const { type, params } of step.script ?? []) {
            this.log(`引导脚本[${sectionMgr.getRefId()}]: setp=${step.id} script=${type}`);
            const script = scripts[type];
            // An unknown type is logged and passed over; the entries after it still run.
            if (!script) this.error(`引导脚本还没处理: ${type}`);
            const work = script?.(new ScriptBase(sectionMgr, step, params), params);
            // A plain function has done its work by now and returns nothing; a generator has only
            // been created and starts running here.
            if (work) yield* work;
            // Scripts can raise this flag through quit or when the player wanders off. If it is up
            // after the first of three entries, the other two are dropped.
            if (sectionMgr.isQuickGuide) return;
        }
    }
}
