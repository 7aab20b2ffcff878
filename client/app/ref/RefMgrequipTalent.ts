import { RefMgrBase } from '#framework/ref/RefMgrBase';
import type { RefRows } from '../generated/refGen/RefBase';

/** The talents that equipment brings. */
export class RefMgrequipTalent extends RefMgrBase<RefRows['equipTalent']> {
    /** The skill whose animation a talent shows, if it gives any. */
    getEquipTalentSkillEffectSkillId(equipTalentId: number): number | undefined {
        return Object.values(this.getRef('id', equipTalentId)?.skills ?? {}).flat()[0];
    }
}
