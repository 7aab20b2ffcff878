import { FW } from '../FW';
import { Log } from '../log/Log';

/** One hold on the loading mask: however often it is taken, it counts once and is given back once. */
export class LoadingHold {
    isTaken = false;

    constructor(private readonly reason: string) {}

    take(): void {
        if (this.isTaken) return;
        this.isTaken = true;
        Log.inst.log(`showLoading:${this.reason}`);
        FW.showLoading();
    }

    giveBack(): void {
        if (!this.isTaken) return;
        this.isTaken = false;
        Log.inst.log(`removeLoading:${this.reason}`);
        FW.removeLoading();
    }
}
