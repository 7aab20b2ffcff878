import { enumCondition, itemType, roleProperty } from '#app/generated/refGen/RefEnum';
import { addBuilding, growHall, openLot } from './city';
import { count } from './counts';
import { grant } from './goods';
import { newRole } from './state';
import type { Turn } from './Turn';

/** Where a new role starts: what the player would own and have done by then. */
const profiles = {
    /** Chapter 1, nothing owned: where the tutorial begins. */
    new() {},

    /** For most work: chapter 14 with every building but the forge, a building to place in each group, some money. */
    city(turn: Turn) {
        reach(turn, 14, 5);
        for (const lot of [1, 4, 7, 10, 11, 12, 13, 14, 17]) openLot(turn, lot);
        for (const resId of [300001, 301001, 302001]) addBuilding(turn, resId);
        give(turn, itemType.speedUp, 10);
        grant(turn, [
            { resId: roleProperty.gold, number: 2_000_000 },
            { resId: roleProperty.supplies, number: 50_000 },
            { resId: roleProperty.power, number: 50_000 },
            { resId: roleProperty.diamond, number: 1000 },
        ]);
    },

    /** For late screens and load: all lots, buildings and research, all chapters done, much money. */
    late(turn: Turn) {
        const { role, ref } = turn;
        reach(turn, ref.RefMgrpieceChapter.getRefAll().length + 1, ref.RefMgrmilitaryRank.getRefAll().length);
        const lots = ref.RefMgrbuildingLot.getRefAll();
        for (const { id } of lots) if (!role.lots.includes(id)) openLot(turn, id);
        const free = lots.filter(({ resId }) => !resId);
        for (const { resId, type, time } of ref.RefMgrbuilding.getRefAll()) {
            if (!time) continue;
            const at = free.findIndex((lot) => lot.type === type);
            const [lot] = at < 0 ? [] : free.splice(at, 1);
            Object.assign(addBuilding(turn, resId, lot?.id), { level: 500, star: 3 });
        }
        growHall(turn);
        for (const { resId } of ref.RefMgrtech.getRefAll()) {
            const level = Math.min(ref.RefMgrtechLevel.getTlRef('resId', resId)!.length, 20);
            role.CmdTech[resId] = { resId, level, canTake: false, ask: 0 };
        }
        give(turn, itemType.speedUp, 1000);
        give(turn, itemType.resource, 1000);
        grant(turn, [
            { resId: roleProperty.gold, number: '1000000000000' },
            { resId: roleProperty.supplies, number: '1000000000' },
            { resId: roleProperty.power, number: '1000000000' },
            { resId: roleProperty.diamond, number: 100_000 },
        ]);
    },
};

export type Profile = keyof typeof profiles;

/** Makes a role, and returns the turn as its player's. */
export function startRole(turn: Turn, profile: Profile, name: string, force: number): Turn {
    const id = turn.state.nextId++;
    turn.state.roles[id] = newRole(id, name, force, turn.now);
    const own = turn.as(id);
    for (const lot of turn.ref.RefMgrbuildingLot.getRefAll()) if (lot.open) openLot(own, lot.id);
    profiles[profile](own);
    return own;
}

/** A chapter and a military rank, with what it takes to get there. */
function reach(turn: Turn, pieceId: number, militaryRank: number): void {
    const { role, ref } = turn;
    role.pieceId = pieceId;
    role.CmdRole.militaryRank = militaryRank;
    role.privileges = ref.RefMgrmilitaryPrivilege.getRefAll()
        .filter(({ military }) => military <= militaryRank)
        .map(({ id }) => id);
    count(turn, enumCondition.cures, ref.RefMgrcureAida.getRefAll().length);
    for (const { id } of ref.RefMgrguideSection.getRefAll()) {
        role.CmdGuide[id] = { sectionResId: id, stepResId: -1 };
    }
}

/** Some of each item of a type. */
function give(turn: Turn, type: itemType, number: number): void {
    const items = turn.ref.RefMgritem.getTlRef('type', type)!;
    grant(
        turn,
        items.map(({ resId }) => ({ resId, number })),
    );
}
