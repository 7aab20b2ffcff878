import type { CmdMarch } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameECSBaseCom } from '#app/game/ecs/GameECSBaseCom';
import { walked } from '#app/game/model/world/marchRules';
import type { MapPoint } from '#app/game/model/world/tileRules';
import { type MarchRoads, pointAt } from './MarchRoads';

const PREFIX = 'ECSMainWorldMarchCom';

type Key = Pick<CmdMarch, 'heroResId' | 'roleId'>;

/** Where somebody on the march is. His place follows from the server's record and clock alone, so nothing can lead it astray. */
export class ECSMainWorldMarchCom extends GameECSBaseCom {
    static override readonly __cname = PREFIX;

    constructor(
        private readonly key: Key,
        private readonly roads: MarchRoads,
    ) {
        super();
    }

    static getEntityId({ heroResId, roleId }: Key): string {
        return `${PREFIX}_${roleId}_${heroResId}`;
    }

    getCmdMarch(): CmdMarch | undefined {
        const { heroResId, roleId } = this.key;
        return DI.CacheMgr.getCmdMarch(heroResId, roleId) ?? DI.ModelMgr.ModelMarch.getGuideMarch(heroResId, roleId);
    }

    /** His point on the map at a moment of the server's time; a little later he is at `ahead`. */
    placeAt(now: number): { at: MapPoint; ahead: MapPoint } | undefined {
        const leg = this.getCmdMarch()?.cmdMarchNode;
        const points = leg && this.roads.get(leg.fromCityId, leg.toCityId);
        if (!points || points.length < 2) return undefined;
        const share = walked(leg, now);
        const step = 4 / points.length;
        const at = pointAt(points, share);
        if (share + step < 1) return { at, ahead: pointAt(points, share + step) };
        // At the end he looks as he came.
        const behind = pointAt(points, Math.max(share - step, 0));
        return { at, ahead: { x: 2 * at.x - behind.x, y: 2 * at.y - behind.y } };
    }
}
