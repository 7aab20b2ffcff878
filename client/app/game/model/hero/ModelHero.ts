import type { CmdHeroStrategyInfo } from '#protobuf/messages';
import { TimeUtil } from '#app/utils/TimeUtil';
import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** Answers what screens ask about heroes. */
export class ModelHero extends ModelBehavior {
    static override readonly __cname = 'ModelHero';

    /** Whether it is a limited hero. */
    isPayHero(heroId: number): boolean {
        return DI.Ref.RefMgrhero.getRef('resId', heroId)?.isPayRedHero === 1;
    }

    /** Whether the player owns a title that is still valid. */
    checkIsTitleActive(titleId: number): boolean {
        const title = DI.CacheMgr.getCmdTitle(titleId);
        return !!title && title.endTime > TimeUtil.now();
    }

    /** The tactic that a hero uses, else the first that he knows. */
    getHeroTacticsStrategyInfo(heroId: number): CmdHeroStrategyInfo | undefined {
        const known = DI.CacheMgr.getCmdHero(heroId)?.tlCmdHeroStrategyInfo ?? [];
        return known.find(({ select }) => select) ?? known[0];
    }

    getHeroTacticsIconRes(id: number, grade: number): string {
        return DI.Ref.RefMgrstrategyGrade.getRef(['id', 'grade'], id, grade)?.icon ?? '';
    }
}
