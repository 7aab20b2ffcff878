import type { Com } from '#platform/ui/Com';
import { BattleArmySystemBase } from '#app/game/battle/BattleArmySystemBase';
import { BattleLayerOrder } from '#app/game/battle/BattleLayerOrder';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { BattleECS } from '../BattleECS';
import { fillHeroCard } from '../heroCard';

/** Where the card of each side lies: beside its army, from the middle of the field. */
const CARDS = { [BattleFightType.atk]: { x: -355, y: -10 }, [BattleFightType.def]: { x: 118, y: 30 } };

/** The two heroes who fight in a replay, with their soldiers and their cards. */
export class BattleArmySystem extends BattleArmySystemBase<BattleECS> {
    static override readonly __cname = 'BattleArmySystem';

    private readonly cards = new Map<BattleFightType, Com<'ui://战斗/组件_战斗_玩家头像'>>();

    override async loadAsync(): Promise<void> {
        for (const side of [BattleFightType.atk, BattleFightType.def]) {
            const card = await this.createCom('ui://战斗/组件_战斗_玩家头像', BattleLayerOrder.heroInfo);
            if (!card) return;
            const { x, y } = CARDS[side];
            card.setPosition(card.parent!.width / 2 + x, card.parent!.height / 2 + y);
            card.visible = false;
            this.cards.set(side, card);
        }
    }

    override startCreateEntity(): void {
        for (const card of this.cards.values()) card.visible = false;
        super.startCreateEntity();
    }

    /** The armies stand: their leaders are presented. */
    showHeroInfo(): void {
        for (const hero of this.battleECS.battleData.playingHeroes) {
            const card = this.cards.get(hero.fightType)!;
            card.visible = true;
            fillHeroCard(this.battleECS, card, hero);
        }
    }

    override updateArmySoldierCount(): void {
        super.updateArmySoldierCount();
        const { battleData } = this.battleECS;
        for (const { fightType, roleId, heroResId } of battleData.playingHeroes) {
            this.cards.get(fightType)!.tm('组件_进度条').value = battleData.getHeroHP(roleId, heroResId);
        }
    }

    /** Whoever has lost falls back; his soldiers have fallen with the numbers. */
    clearArmyByWinForce(): void {
        const loser = this.battleECS.battleData.getBatchLoser();
        for (const { side, pos } of this.units) if (side === loser?.fightType) pos.playRetreat();
    }
}
