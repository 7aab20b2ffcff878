import type { CmdRole } from '#protobuf/messages';
import type { RefBase } from '#app/generated/refGen/RefBase';
import { isHeld } from '#app/ref/goodsRules';

/** Letters of the longest name. */
export const LONGEST_NAME = 12;

/** Properties that are no goods, and therefore have no row in their table. */
const OTHERS: Record<number, keyof CmdRole> = { 13: 'militaryRank' };

/** What a role has of a property. Large amounts are decimal texts. */
export function propertyOf(role: CmdRole | undefined, id: number, ref: RefBase): number | string | undefined {
    const key = ref.RefMgrroleProperty.getRef('id', id)?.key;
    if (key) return isHeld(key) ? role?.[key] : undefined;
    return OTHERS[id] && role?.[OTHERS[id]];
}
