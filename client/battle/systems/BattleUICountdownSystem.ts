import type { Com } from '#platform/ui/Com';
import { BattleECSSystemBase } from '#app/game/battle/BattleECSSystemBase';
import { BattleLayerOrder } from '#app/game/battle/BattleLayerOrder';
import type { BattleECS } from '../BattleECS';

/** Counts down to the next pair of a battle that still goes on. */
export class BattleUICountdownSystem extends BattleECSSystemBase<BattleECS> {
    static override readonly __cname = 'BattleUICountdownSystem';

    private com: Com<'ui://战斗/组件_倒计时'> | undefined;
    private shown = 0;

    override async loadAsync(): Promise<void> {
        this.com = await this.createCom('ui://战斗/组件_倒计时', BattleLayerOrder.ui);
        if (this.com) this.com.visible = false;
    }

    /** Each second strikes; at 0 it is over. */
    showSeconds(seconds: number): void {
        const { com } = this;
        if (!com || seconds === this.shown) return;
        this.shown = seconds;
        com.visible = seconds > 0;
        com.tm('font_imgfont').text = String(seconds);
        if (seconds) com.tmt('t0').play();
    }
}
