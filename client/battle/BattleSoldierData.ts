/*
 * Holds one group of soldiers for the pair on the field, taken from a pool and given back when
 * BattleData forgets the pair.
 */
import { Pool } from '#framework/pool/Pool';
import type { BattleFightType } from '#app/game/model/battle/battleRules';
import { BattleSoldierBase } from '#app/game/battle/data/BattleSoldierBase';
import type { CmdBattleHeroSoldier } from '#protobuf/messages';

type Init = [
    soldier: CmdBattleHeroSoldier,
    fightType: BattleFightType,
    roleId: number,
    heroResId: number,
    heroIndex: number,
    npc: boolean,
];

/** A group of soldiers in a replay. */
export class BattleSoldierData extends BattleSoldierBase {
    static override readonly __cname = 'BattleSoldierData';
    /**
     * Arguments of getFromPool go on to init in the order of Init, so both have to change
     * together.
     */
    static readonly pool = new Pool<BattleSoldierData, Init>(
        () => new BattleSoldierData(),
        undefined,
        (soldier, ...args) => soldier.init(...args),
    );

    heroIndex = 0;

    init(...[soldier, fightType, roleId, heroResId, heroIndex, npc]: Init): void {
        // A reused group still carries its last fight, so init has to set everything anew.
        this.read(soldier, fightType, roleId, heroResId, npc);
        this.heroIndex = heroIndex;
    }
}
