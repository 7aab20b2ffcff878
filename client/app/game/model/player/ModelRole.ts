import type { CmdRole } from '#protobuf/messages';
import { DI } from '../../../controller/DI';
import { ModelBehavior } from '../../ModelBehavior';

/** Properties that are no goods, and therefore have no row in their table. */
const OTHER_PROPERTIES: Record<number, keyof CmdRole> = { 13: 'militaryRank' };

/** The player's role: what it owns, and whether that is enough. */
export class ModelRole extends ModelBehavior {
    static override readonly __cname = 'ModelRole';

    /** Whether the player is asked before diamonds are spent. Nobody stores it. */
    showDiamondTips = true;

    /** Large amounts are decimal texts. */
    getPropertyById(id: number): number | string | undefined {
        const key = DI.Ref.RefMgrroleProperty.getRef('id', id)?.key ?? OTHER_PROPERTIES[id];
        return DI.CacheMgr.getCmdRole()?.[key as keyof CmdRole];
    }
}
