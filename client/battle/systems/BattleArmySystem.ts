import { BattleArmySystemBase } from '#app/game/battle/BattleArmySystemBase';
import type { BattleECS } from '../BattleECS';
import { fillHeroCard } from '../heroCard';

/** The two heroes who fight in a replay, with their soldiers and their cards. */
export class BattleArmySystem extends BattleArmySystemBase<BattleECS> {
    static override readonly __cname = 'BattleArmySystem';

    /** The armies stand: their leaders are presented. */
    showHeroInfo(): void {
        for (const hero of this.battleECS.battleData.playingHeroes) {
            const card = this.cards.get(hero.fightType)!;
            card.visible = true;
            fillHeroCard(this.battleECS, card, hero);
        }
    }

    /** Whoever has lost falls back; his soldiers have fallen with the numbers. */
    clearArmyByWinForce(): void {
        const loser = this.battleECS.battleData.getBatchLoser();
        for (const { side, pos } of this.units) if (side === loser?.fightType) pos.playRetreat();
    }
}
