import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import type { MilitaryInfos } from '#app/game/model/militaryRank/rankRules';
import { goalOf } from '../errands';
import { isOpen, type ScriptBase } from '../ScriptBase';

/** Steps on the screen of the player's rank. */
export const rankScripts = {
    /** The next rank, or what is still missing for it. */
    *militaryRankUp(at: ScriptBase): Steps {
        const { militaryRank } = DI.ModelMgr.ModelRole.CmdRole;
        const rank = DI.CtrlMgr.CtrlMilitaryRank.militaryRankMain();
        yield* at.run_try2City();
        UIMgr.instance.unLoadAll();
        yield* at.enter('MilitaryRankMain', at.child('MainUIRight', '按钮_功能_军衔'), { isSpotlight: true });
        const isRisen = (): boolean => DI.ModelMgr.ModelRole.CmdRole.militaryRank > militaryRank;
        const isOver = (): boolean => isRisen() || !isOpen('MilitaryRankMain');
        yield* at.tap(() => rank.guide_getWayUp(), at.params, isOver);
        yield* at.expect(isOver);
        if (!isRisen()) return;
        yield* at.letPass('ProxyRewardGet');
        yield* at.leaveAll('MilitaryRankMain');
    },
    /** Privileges of the ranks, which are unlocked with gold: as many as a task asks for, or one. */
    *militaryReward(at: ScriptBase): Steps {
        const { CtrlMilitaryRank } = DI.CtrlMgr;
        const had = CtrlMilitaryRank.tlPrivilege.length;
        yield* unlockPrivileges(
            at,
            goalOf(enumCondition.privileges) ?? (() => CtrlMilitaryRank.tlPrivilege.length > had),
        );
    },
};

function* unlockPrivileges(at: ScriptBase, isEnough: () => boolean): Steps {
    const { CtrlMilitaryRank } = DI.CtrlMgr;
    const rank = CtrlMilitaryRank.militaryRankMain();
    yield* at.run_try2City();
    UIMgr.instance.unLoadAll();
    rank.load({ goto: 'militaryrank_special' });
    yield* at.expect(() => rank.ui?.enterFinsh);
    const isClosed = (): boolean => !isOpen('MilitaryRankActivationInfo');
    while (!isEnough() && CtrlMilitaryRank.nextPrivilege && rank.isLoad) {
        // It may be one of another rank: the arrow leads there.
        while (isClosed() && rank.isLoad)
            yield* at.tap(
                () => rank.guide_getPrivilege(),
                {},
                () => !isClosed(),
            );
        yield* at.tap(at.child('MilitaryRankActivationInfo', 'btn_active'), at.params, isClosed);
        yield* at.expect(isClosed);
        yield* at.wait(500);
    }
    yield* at.leaveAll('MilitaryRankMain');
}

/** Where a limit is in the way the player is led to the next rank, or to privileges that he hasn't unlocked yet. */
export function* raiseLimit(at: ScriptBase, field: keyof MilitaryInfos, amount: number): Steps {
    const { CtrlMilitaryRank } = DI.CtrlMgr;
    const isReached = CtrlMilitaryRank.rankFor(field, amount) <= DI.ModelMgr.ModelRole.CmdRole.militaryRank;
    if (isReached) yield* unlockPrivileges(at, () => Number(CtrlMilitaryRank.MilitaryInfos[field]) >= amount);
    else yield* rankScripts.militaryRankUp(at);
}
