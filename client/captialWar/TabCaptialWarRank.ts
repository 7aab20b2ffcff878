/*
 * Adds a clock to the ranking of TabMeritRank and, by type 2, asks for the fighters of all forces.
 * The time is drawn at once and then every second.
 */
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { timeOfWar } from './timeOfWar';
import { TabMeritRank } from './TabMeritRank';

/** Who fights best for the capital, of all forces. */
export class TabCaptialWarRank extends TabMeritRank.of('ui://首府战/组件_首府战_排行') {
    static override readonly __cname = 'TabCaptialWarRank';
    protected readonly type = 2;

    override init(): void {
        super.init();
        this.toolSet.addTimer(1000, this.updateTime, this);
        this.updateTime();
    }

    private updateTime(): void {
        // State and time become one line, parted by a blank.
        this.com.tm('text_time').text = timeOfWar().join(' ');
    }
}

export const CaptialWarRank = GameTabProxy.of('CaptialWarRank', TabCaptialWarRank);
