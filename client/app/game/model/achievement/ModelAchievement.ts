import type { CmdAchievementInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestAchievementInfo } from '#app/generated/requestMsg/RequestAchievementMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The player's combat merit and its rewards. */
export class ModelAchievement extends ModelBehavior {
    static override readonly __cname = 'ModelAchievement';

    /** Null until the server has told. */
    achievementInfo: CmdAchievementInfoRspMsg | null = null;

    override async askServer(): Promise<void> {
        await this.requestAchievementInfo('quietly');
    }

    /** Whether there was an answer; without one, what was known stays. */
    async requestAchievementInfo(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestAchievementInfo, {}, how);
        this.achievementInfo = reply ?? this.achievementInfo;
        return !!reply;
    }

    override exit(): void {
        this.achievementInfo = null;
    }

    /** What the second row of rewards takes, in yuan ever paid. */
    get paidTrackPrice(): number {
        return DI.Ref.RefMgrgameConfig.getRef('key', 'achievementBountyRechargeMoney').value;
    }
    get isPaidTrackActive(): boolean {
        return (this.achievementInfo?.rechargeMoney ?? 0) >= this.paidTrackPrice;
    }
}
