import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { BattleData } from './BattleData';
import type { BattleHeroData } from './BattleHeroData';

/* Who stands on the picture of how a battle has ended, and what is written below it. */

/** As many as have room there. */
const MOST = 5;

/** The player's heroes who have fought, the one who has done most first: he stands in the middle. */
export function heroesOnPicture(battleData: BattleData): BattleHeroData[] {
    return battleData.myFighters
        .map((hero) => ({ hero, ...battleData.getStateOf(hero) }))
        .toSorted((a, b) => Number(a.isBeaten) - Number(b.isBeaten) || b.wins - a.wins || b.life - a.life)
        .slice(0, MOST)
        .map(({ hero }) => hero);
}

/** What the player's heroes have done in a battle that they have won; nothing when others have fought. */
export function deedsInWords(battleData: BattleData, isForCity: boolean): string {
    const { myFighters, mySoldiersLost, battleWinFightType } = battleData;
    if (!myFighters.length) return '';
    const wins = myFighters.reduce((sum, hero) => sum + battleData.getStateOf(hero).wins, 0);
    const isTaken = isForCity && battleWinFightType === BattleFightType.atk && myFighters[0]!.isChallenger;
    const deeds = [
        wins && StringUtil.format(FW.G_W('击败{0}位敌将'), wins),
        mySoldiersLost && StringUtil.format(FW.G_W('损失{0}名士兵'), mySoldiersLost),
        isTaken && FW.G_W('我方城池+1'),
    ];
    return deeds.filter(Boolean).join(' · ');
}
