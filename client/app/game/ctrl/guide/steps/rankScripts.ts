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

/** The one that `find` names, or one after the other, as long as the player can pay. */
function* unlockPrivileges(at: ScriptBase, isEnough: () => boolean, find = nextPrivilege): Steps {
    const { CtrlMilitaryRank } = DI.CtrlMgr;
    const rank = CtrlMilitaryRank.militaryRankMain();
    yield* at.run_try2City();
    UIMgr.instance.unLoadAll();
    rank.load({ rank: find()?.military });
    yield* at.expect(() => rank.ui?.isComplete);
    const isClosed = (): boolean => !isOpen('MilitaryRankActivationInfo');
    while (!isEnough() && rank.isLoad) {
        const wanted = find();
        if (!wanted || !DI.ModelMgr.ModelRole.isPropertyOKByKey(wanted.consume, 'gold')) break;
        // It may be one of another rank: the arrow leads there.
        while (isClosed() && rank.isLoad)
            yield* at.tap(
                () => rank.guide_getPrivilege(wanted),
                {},
                () => !isClosed(),
            );
        yield* at.tap(at.child('MilitaryRankActivationInfo', 'btn_active'), at.params, isClosed);
        yield* at.expect(isClosed);
        yield* at.wait(500);
    }
    yield* at.leaveAll('MilitaryRankMain');
}
const nextPrivilege = () => DI.CtrlMgr.CtrlMilitaryRank.nextPrivilege;

/** Where a limit is in the way the player is led to the next rank, or to the privilege that raises it. */
export function* raiseLimit(at: ScriptBase, field: keyof MilitaryInfos, amount: number): Steps {
    const { CtrlMilitaryRank } = DI.CtrlMgr;
    const isRaised = (): boolean => Number(CtrlMilitaryRank.MilitaryInfos[field]) >= amount;
    const find = () => CtrlMilitaryRank.privilegeFor(field);
    if (find()) yield* unlockPrivileges(at, isRaised, find);
    else yield* rankScripts.militaryRankUp(at);
}
