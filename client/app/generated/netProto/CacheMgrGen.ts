/* Generated from schema/ by `npm run generate`. */
import { GameCacheMgr, type Key } from '#framework/cache/GameCacheMgr';

/** The server's records by type. */
export class CacheMgrGen extends GameCacheMgr {
    /**
     * The getters come in pairs: `getCmd…` looks up one record of a type by its key, `getTlCmd…`
     * gives the records of that type together. The parameter's name tells which field is the key,
     * and it differs from type to type, while `Key` accepts any of them: the compiler won't notice
     * an `id` passed where a `resId` is needed.
     */
    getCmdActivitySimple(id: Key) { return this.get('CmdActivitySimple', id); }
    getTlCmdActivitySimple() { return this.getValues('CmdActivitySimple'); }
    getCmdBuilding(resId: Key) { return this.get('CmdBuilding', resId); }
    getTlCmdBuilding() { return this.getValues('CmdBuilding'); }
    getCmdChip(id: Key) { return this.get('CmdChip', id); }
    getTlCmdChip() { return this.getValues('CmdChip'); }
    /**
     * Keyed by `commonId`, although a piece has a `resId` too. Several rows of the equipment table
     * can share one `commonId`, so the two can't stand in for each other.
     */
    getCmdEquip(commonId: Key) { return this.get('CmdEquip', commonId); }
    getTlCmdEquip() { return this.getValues('CmdEquip'); }
    getCmdForce(id: Key) { return this.get('CmdForce', id); }
    getTlCmdForce() { return this.getValues('CmdForce'); }
    getCmdFragment(resId: Key) { return this.get('CmdFragment', resId); }
    getTlCmdFragment() { return this.getValues('CmdFragment'); }
    getCmdGuide(sectionResId: Key) { return this.get('CmdGuide', sectionResId); }
    getTlCmdGuide() { return this.getValues('CmdGuide'); }
    getCmdHero(resId: Key) { return this.get('CmdHero', resId); }
    getTlCmdHero() { return this.getValues('CmdHero'); }
    getCmdItem(resId: Key) { return this.get('CmdItem', resId); }
    getTlCmdItem() { return this.getValues('CmdItem'); }
    getCmdAwake(resId: Key) { return this.get('CmdAwake', resId); }
    getTlCmdAwake() { return this.getValues('CmdAwake'); }
    getCmdRemind(cmdRemindType: Key) { return this.get('CmdRemind', cmdRemindType); }
    getTlCmdRemind() { return this.getValues('CmdRemind'); }
    /**
     * The only type here without a key and without a getter for a list: there is one such record,
     * the player's own.
     */
    getCmdRole() { return this.get('CmdRole'); }
    getCmdSoldier(resId: Key) { return this.get('CmdSoldier', resId); }
    getTlCmdSoldier() { return this.getValues('CmdSoldier'); }
    getCmdSoldierTech(resId: Key) { return this.get('CmdSoldierTech', resId); }
    getTlCmdSoldierTech() { return this.getValues('CmdSoldierTech'); }
    getCmdTask(id: Key) { return this.get('CmdTask', id); }
    getTlCmdTask() { return this.getValues('CmdTask'); }
    /**
     * Keyed by the type of task, whereas `getCmdTask` above takes the id of a single task.
     */
    getCmdTaskType(type: Key) { return this.get('CmdTaskType', type); }
    getTlCmdTaskType() { return this.getValues('CmdTaskType'); }
    getCmdTech(resId: Key) { return this.get('CmdTech', resId); }
    getTlCmdTech() { return this.getValues('CmdTech'); }
    getCmdTitle(resId: Key) { return this.get('CmdTitle', resId); }
    getTlCmdTitle() { return this.getValues('CmdTitle'); }
    getCmdWorldCity(id: Key) { return this.get('CmdWorldCity', id); }
    getTlCmdWorldCity() { return this.getValues('CmdWorldCity'); }
    getCmdWorldResource(lotId: Key) { return this.get('CmdWorldResource', lotId); }
    getTlCmdWorldResource() { return this.getValues('CmdWorldResource'); }
    /**
     * A march needs both keys, as the same hero can march for different roles. They are handed on
     * by name, but callers give them by position, hero first: swapped ones would still compile.
     */
    getCmdMarch(heroResId: Key, roleId: Key) { return this.get2('CmdMarch', { heroResId, roleId }); }
    getTlCmdMarch() { return this.getValues('CmdMarch'); }
}
