import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestActivitySignInfo } from '#app/generated/requestMsg/RequestActivityMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The daily sign-in: where the player stands on its track. */
export class ModelSignAct extends ModelBehavior {
    static override readonly __cname = 'ModelSignAct';

    /** The day of the track, and whether its reward is still to be taken. */
    id = 0;
    canReceive = false;

    override exit(): void {
        this.id = 0;
        this.canReceive = false;
    }

    /** The track of this server. */
    getTlRef(): Promise<readonly RefRows['signAct_1'][]> {
        return DI.Ref.getEditiontlRefAll('daily_sign', 'signAct');
    }

    async requestInfo(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestActivitySignInfo, {}, how);
        if (reply) Object.assign(this, { id: reply.id, canReceive: reply.canReceive });
        return !!reply;
    }

    isSigned(day: number): boolean {
        return day < this.id || (day === this.id && !this.canReceive);
    }
    isWaiting(day: number): boolean {
        return day === this.id && this.canReceive;
    }
}
