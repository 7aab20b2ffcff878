import { ECSEntityMgr } from './ECSEntityMgr';
import { ECSSystemMgr } from './ECSSystemMgr';

/** A world made of systems and entities: the city, the world map, a battle. */
export class ECSImpl {
    static readonly __cname: string = 'ECSImpl';

    readonly systemMgr = new ECSSystemMgr(this);
    readonly entityMgr = new ECSEntityMgr();

    static createECS(): ECSImpl {
        return new ECSImpl();
    }

    /** One frame. */
    update(ms: number): void {
        this.systemMgr.update(ms);
    }

    /** Ends all that is in the world; it can be filled anew. */
    clear(): void {
        this.systemMgr.clear();
        this.entityMgr.clear();
    }
}
