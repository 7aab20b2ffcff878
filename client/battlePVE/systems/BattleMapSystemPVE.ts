/*
 * Keeps the ground and the fence of the battlefield. The fence passes through two fields:
 * `comWeilan` while it stands, then `falling` until its animation ends, and isFree needs both to
 * be empty. updateScene() puts it up or takes it down to suit the current record, while a change
 * of team can bring it down earlier. Both ways lead to removeWeilan(), which does nothing if no
 * fence stands.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { BattleECSSystemBase } from '#app/game/battle/BattleECSSystemBase';
import { BattleLayerOrder } from '#app/game/battle/BattleLayerOrder';
import { MAP_HEIGHT, MAP_WIDTH } from '#app/game/battle/formation';
import { showGround } from '#app/game/battle/showGround';
import type { CmdPveHeroInfo } from '#protobuf/messages';
import type { BattleECSPVE } from '../BattleECSPVE';

/** The ground of the defence line, and the fence that stands there until the first hero comes. */
export class BattleMapSystemPVE extends BattleECSSystemBase<BattleECSPVE> {
    static override readonly __cname = 'BattleMapSystemPVE';

    private comWeilan: Com<'ui://战场地图/组件_战场_围栏'> | undefined;
    private falling: Com | undefined;

    override async loadAsync(): Promise<void> {
        const map = await this.createCom('ui://战场地图/组件_战场_地图', BattleLayerOrder.map);
        if (map) showGround(map, '防线');
    }

    /** Nothing stands between the armies any more. */
    get isFree(): boolean {
        return !this.comWeilan && !this.falling;
    }

    updateScene(): void {
        if (this.battleECS.battleData.isAtkWeilan) this.addWeilan();
        else void this.removeWeilan();
    }

    private addWeilan(): void {
        // Several records in a row may be fought at the fence, and each updates the scene; one
        // fence is enough.
        if (this.comWeilan) return;
        const fence = FW.FairyMgr.createCom('ui://战场地图/组件_战场_围栏', 'pool')!;
        this.comWeilan = fence;
        this.battleECS
            .getNode(BattleLayerOrder.armyWalkDown)
            .addChild(fence)
            .setPosition(MAP_WIDTH / 2, MAP_HEIGHT / 2);
    }

    /** The first hero has come: it falls. */
    refrestFormationChange(team: readonly CmdPveHeroInfo[]): void {
        if (team.some(({ heroResId }) => heroResId > 0)) void this.removeWeilan();
    }

    /** Not before the player sees it: he may still be choosing. */
    async removeWeilan(): Promise<void> {
        const fence = this.comWeilan;
        // Emptied before the await, so a second call during the wait finds nothing and returns.
        this.comWeilan = undefined;
        if (!fence) return;
        this.falling = fence;
        // The wait also ends when the system is no longer valid, or it could go on for ever.
        // Validity is asked again below, because destroy() gives up the falling fence too.
        await FW.Task.waitUntil(() => !this.isValid || this.battleECS.isOnTop);
        if (this.isValid) fence.tmt('t0').play(() => this.forgetFallen());
    }

    private forgetFallen(): void {
        FW.FairyMgr.deleteObject(this.falling);
        this.falling = undefined;
    }

    override destroy(): void {
        super.destroy();
        this.forgetFallen();
        FW.FairyMgr.deleteObject(this.comWeilan);
        this.comWeilan = undefined;
    }
}
