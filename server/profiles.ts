import { roleProperty } from '#app/generated/refGen/RefEnum';
import { grant } from './goods';
import { newRole } from './state';
import type { Turn } from './Turn';

/** Where a new role starts: what the player would own and have done by then. */
const profiles = {
    /** Chapter 1, nothing owned: where the tutorial begins. */
    new() {},

    /** For most work: some money. */
    city(turn: Turn) {
        grant(turn, [
            { resId: roleProperty.gold, number: 2_000_000 },
            { resId: roleProperty.supplies, number: 50_000 },
            { resId: roleProperty.power, number: 50_000 },
            { resId: roleProperty.diamond, number: 1000 },
        ]);
    },

    /** For late screens and load: much money. */
    late(turn: Turn) {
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
    profiles[profile](own);
    return own;
}
