/*
 * Brings a role to the point where a chosen task is one step short of done. `lackOne` first gives
 * the role plenty and marks the chapter's other tasks as ready for their reward, then takes away
 * just what the task's first condition asks for. Conditions that are mere counts are handled by
 * `role.counts`; those that are read from the state of the role have an entry in `MISSING`, which
 * changes that state directly or through a server command.
 */
import type { RefRows } from '#app/generated/refGen/RefBase';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { cityIncome } from '#app/game/model/mainCity/buildingRules';
import { GoodsType } from '#app/ref/goodsRules';
import { runGm } from '#server/gm';
import { cityOf } from '#server/player/city';
import { grant } from '#server/player/goods';
import type { Turn } from '#server/Turn';
import { equip } from './follow';

const { TaskStatus_reward } = CmdTaskStatusEnum;

type Condition = RefRows['pieceTask']['completeCondition'][number];

/** How each thing that tasks ask for stands when one is missing. The rest is counted. */
const MISSING: { [Kind in enumCondition]?: (turn: Turn, condition: Required<Condition>) => void } = {
    [enumCondition.lotOpen]({ role }, { subType }) {
        // The buildings on the lot go with it, so that none is left standing on a lot that isn't
        // open.
        role.lots = role.lots.filter((lot) => lot !== subType);
        for (const { resId, lot } of Object.values(role.CmdBuilding))
            if (lot === subType) delete role.CmdBuilding[resId];
    },
    [enumCondition.built]({ role, ref }, { subType, number }) {
        const built = Object.values(role.CmdBuilding).filter(
            ({ lot, resId }) => lot && ref.RefMgrbuilding.getRef('resId', resId)!.type === subType,
        );
        // Buildings stay but lose their lot, which is what counts as built here. With number 3,
        // the first two keep theirs and the rest get 0.
        for (const building of built.slice(number - 1)) building.lot = 0;
    },
    [enumCondition.buildingsAtLevel]({ role }, { subType, number }) {
        for (const [i, one] of Object.values(role.CmdBuilding).entries())
            one.level = i < number - 1 ? subType : subType - 2;
    },
    [enumCondition.goldRate](turn, { number }) {
        const buildings = Object.values(turn.role.CmdBuilding);
        // Income follows from the levels, so it is worked out anew after each round of five
        // levels, until it lies below the number.
        while (cityIncome(cityOf(turn), turn.ref) >= number) for (const one of buildings) one.level -= 5;
    },
    [enumCondition.buildingsAtStar]({ role }, { subType, number }) {
        for (const [i, one] of Object.values(role.CmdBuilding).entries())
            one.star = i < number - 1 ? subType : subType - 1;
    },
    [enumCondition.heroes]({ role }, { number }) {
        for (const id of Object.keys(role.CmdHero).slice(number - 1)) delete role.CmdHero[Number(id)];
    },
    [enumCondition.heroesAtLevel]({ role }, { subType, number }) {
        for (const [i, one] of Object.values(role.CmdHero).entries())
            one.level = i < number - 1 ? subType : subType - 2;
    },
    [enumCondition.heroesAtGrade]({ role }, { subType }) {
        for (const one of Object.values(role.CmdHero)) one.grade = subType - 1;
    },
    [enumCondition.soldiersAtGrade]({ role }, { subType }) {
        for (const { cmdHeroSoldierInfo } of Object.values(role.CmdHero)) {
            for (const row of cmdHeroSoldierInfo) row.grade = subType - 1;
        }
    },
    [enumCondition.researched]({ role }, { number }) {
        const [first] = Object.values(role.CmdTech);
        // One tech at number - 1 stands for all research: 4 leaves a single tech at level 3, and 1
        // leaves none. Above 1 the role must already have a tech.
        role.CmdTech = number > 1 ? { [first!.resId]: { ...first!, level: number - 1 } } : {};
    },
    [enumCondition.militaryRank](turn, { number }) {
        // The rank is lowered first, so that the command below already meets the role with it.
        turn.role.CmdRole.militaryRank = number - 1;
        runGm(turn, 'completeTask 4');
    },
    [enumCondition.privileges]: ({ role }, { number }) => void (role.privileges = role.privileges.slice(0, number)),
    [enumCondition.gunLevel]: ({ role }, { number }) => void (role.gun.level = number - 1),
    [enumCondition.trained](turn) {
        for (const id of Object.keys(turn.role.CmdSoldier)) runGm(turn, `set ${id} 0`);
    },
    [enumCondition.lineSection]: (turn, { number }) => runGm(turn, `pve ${number - 1}`),
    [enumCondition.relicStage]({ role }, { number }) {
        // Keys of an object are strings, hence the conversion before comparing. Number 5 leaves
        // the stars of stages below 5.
        for (const id of Object.keys(role.relic.stars).map(Number)) if (id >= number) delete role.relic.stars[id];
    },
};

type Task = Pick<RefRows['pieceTask'], 'id' | 'completeCondition'>;

/** A player who has all he needs, and lacks one thing for one task. */
export function lackOne(turn: Turn, task: Task, chapter: number): void {
    const { role, ref } = turn;
    equip(turn, chapter);
    for (const { id, completeCondition } of ref.RefMgrpieceTask.getTlRef('chapterId', chapter) ?? []) {
        const tlCmdTaskCondition = completeCondition.map(({ type, number = 1 }) => ({ type, number }));
        // The task in question is left out, so that it alone of its chapter isn't ready. A
        // condition without a number counts as 1, here as below.
        if (id !== task.id) role.tasks[id] = { id, tlCmdTaskCondition, cmdTaskStatusEnum: TaskStatus_reward };
    }
    for (const hero of Object.keys(role.CmdHero)) {
        grant(turn, [{ resId: heroPartId(Number(hero), GoodsType.heroFragment, ref), number: 1000 }]);
    }
    for (const { star, consume } of ref.RefMgrbuildingStar.getRefAll()) if (star < 3) grant(turn, consume);
    const { type, subType, number = 1 } = task.completeCondition[0]!;
    const kind = type as enumCondition;
    // Written for every kind, also for those that have an entry in `MISSING`. A task that asks for
    // 10 starts at 9, and one without a number at 0.
    role.counts[`${kind} ${subType}`] = number - 1;
    // Has to come last: `equip` and the grants above could otherwise give back what is taken here.
    MISSING[kind]?.(turn, { type, subType, number });
}
