import { BattleFightType } from '#app/game/model/battle/battleRules';

/** A hero in a fight. */
export class BattleHeroBase {
    static readonly __cname: string = 'BattleHeroBase';

    key = '';
    /** His place among the heroes of his side. */
    idx = 1;
    fightType = BattleFightType.atk;
    roleId = 0;
    /** '' when nobody plays him. */
    roleName = '';
    heroResId = 0;
    heroLevel = 0;
    /** He has awakened. */
    evolute = false;
    npc = false;
    /** Whoever nobody plays: his row of the army tables. */
    armyId = 0;
    titelId = 0;
    /** How many pieces of which suit he wears: they glow. */
    equipSuitNum = 0;
    equipSameType = 0;
    /** He has begun to fall, and has fallen. */
    isPlayOver = false;
    isPlayOverFinish = false;

    static getTmHeroKey(roleId: number, heroResId: number): string {
        return `${roleId}_${heroResId}`;
    }

    get isChallenger(): boolean {
        return this.fightType === BattleFightType.atk;
    }
    get isLeft(): boolean {
        return this.isChallenger;
    }
    /** Seen from the front. */
    get isZM(): boolean {
        return !this.isChallenger;
    }
}
