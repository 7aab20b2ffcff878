/*
 * Copies a hero from the battle message into the fields that the replay reads, with his side and
 * his place on it, which BattleData counts from 1.
 */
import { BattleHeroBase } from '#app/game/battle/data/BattleHeroBase';
import { SUIT, WHOLE_SUIT } from '#app/game/model/equip/equipRules';
import type { BattleFightType } from '#app/game/model/battle/battleRules';
import type { CmdBattleHero } from '#protobuf/messages';

/** A hero in a replay. */
export class BattleHeroData extends BattleHeroBase {
    static override readonly __cname = 'BattleHeroData';

    /** The faction of whoever plays him. */
    readonly force: number;
    /** Fatigue. */
    readonly pycha: number;
    readonly strategyId: number | undefined;
    readonly strategyGrade: number | undefined;
    readonly strategyLevel: number | undefined;

    constructor(hero: CmdBattleHero, fightType: BattleFightType, idx: number) {
        super();
        const { roleId, roleName, heroResId, heroLevel, armyId, titleId, npc = false, sameType = 0 } = hero;
        // Built from role and hero together, so one player's several heroes stay apart; BattleData
        // finds the same hero again under it in a later pair.
        this.key = BattleHeroBase.getTmHeroKey(roleId, heroResId);
        Object.assign(this, { roleId, roleName, heroResId, heroLevel, armyId, npc, fightType, idx });
        this.titelId = titleId;
        this.equipSameType = sameType;
        // Without a sameType no suit counts and the number is 0; otherwise hero.super decides
        // between the whole suit and the smaller one.
        this.equipSuitNum = sameType ? (hero.super ? WHOLE_SUIT : SUIT) : 0;
        this.force = hero.force;
        this.pycha = hero.pycha;
        this.evolute = hero.evolute;
        this.strategyId = hero.strategyId;
        this.strategyGrade = hero.strategyGrade;
        this.strategyLevel = hero.strategyLevel;
    }
}
