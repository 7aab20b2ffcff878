/*
 * Lays the ground under a replay: on loading, the map component is created on the map layer, and
 * the battle's type picks the place that it shows.
 */
import { BattleECSSystemBase } from '#app/game/battle/BattleECSSystemBase';
import { BattleLayerOrder } from '#app/game/battle/BattleLayerOrder';
import { type BattlePlace, showGround } from '#app/game/battle/showGround';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import type { BattleECS } from '../BattleECS';

/** Where battles of a kind are fought; all others out in the land. */
const PLACES: Partial<Record<enumBattleType, BattlePlace>> = {
    [enumBattleType.test]: '城门',
    [enumBattleType.city]: '城门',
    [enumBattleType.arena]: '擂台',
    [enumBattleType.tournament]: '擂台',
    [enumBattleType.duplicateArena]: '擂台',
};

/** The ground below the armies. */
export class BattleMapSystem extends BattleECSSystemBase<BattleECS> {
    static override readonly __cname = 'BattleMapSystem';

    override async loadAsync(): Promise<void> {
        const map = await this.createCom('ui://战场地图/组件_战场_地图', BattleLayerOrder.map);
        // A type without an entry, such as duplicate, falls back to '野外'. When no component was
        // created, loading still ends normally.
        if (map) showGround(map, PLACES[this.battleECS.battleTargetType] ?? '野外');
    }
}
