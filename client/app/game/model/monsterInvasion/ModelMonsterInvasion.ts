import { DI } from '#app/controller/DI';
import {
    RequestWorldClearMonster,
    RequestWorldMonsterInvasion,
    RequestWorldMonsterReward,
} from '#app/generated/requestMsg/RequestWorldMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { CmdWorldMonsterInvasionInfo } from '#protobuf/messages';
import { armiesNow, RewardStatus } from './monsterRules';

/** Whoever draws the beasts hears of these messages as well, after this model. */
const NEWS = ['CmdMonsterChangeBroMsg', 'CmdWorldMonsterInvasionRspMsg'] as const;

/** Beasts that have invaded cities of the world, and the player's heroes who fight them. */
export class ModelMonsterInvasion extends ModelBehavior {
    static override readonly __cname = 'ModelMonsterInvasion';

    private _tlCmdWorldMonsterInvasionInfo: readonly CmdWorldMonsterInvasionInfo[] = [];
    /** By city, whom the player sent last. */
    private readonly heroes = new Map<number, readonly number[]>();

    override enter(): void {
        for (const news of NEWS) DI.Net.addEvent(news, this, this.updateCmdMonsterChangeBroMsg);
    }

    override async askServer(): Promise<void> {
        await this.requestWorldMonsterInvasion();
    }

    override exit(): void {
        for (const news of NEWS) DI.Net.removeEvent(news, this, this.updateCmdMonsterChangeBroMsg);
        this._tlCmdWorldMonsterInvasionInfo = [];
        this.heroes.clear();
    }

    get tlCmdWorldMonsterInvasionInfo(): readonly CmdWorldMonsterInvasionInfo[] {
        return this._tlCmdWorldMonsterInvasionInfo;
    }

    private updateCmdMonsterChangeBroMsg({
        tlCmdWorldMonsterInvasionInfo,
    }: {
        tlCmdWorldMonsterInvasionInfo: readonly CmdWorldMonsterInvasionInfo[];
    }): void {
        this._tlCmdWorldMonsterInvasionInfo = tlCmdWorldMonsterInvasionInfo;
    }

    async requestWorldMonsterInvasion(): Promise<void> {
        await this.ask(RequestWorldMonsterInvasion, {}, 'quietly');
    }

    getCityMonsterInvasionInfo(cityId: number): CmdWorldMonsterInvasionInfo | undefined {
        return this._tlCmdWorldMonsterInvasionInfo.find((one) => one.cityId === cityId);
    }

    /** Whom the player sent against the beast of a city. */
    gettlMarchHeroId(cityId: number): readonly number[] | undefined | null {
        return cityId ? this.heroes.get(cityId) : null;
    }

    /** How many armies the beast of a city has, and when the next one is back. */
    getArmies(info: CmdWorldMonsterInvasionInfo): { number: number; nextAt: number } {
        return armiesNow(info, TimeUtil.now(), DI.Ref);
    }

    /** Rewards that wait. */
    getRewardNumber(): number {
        return this._tlCmdWorldMonsterInvasionInfo.filter(({ rewardStatus }) => rewardStatus === RewardStatus.ready)
            .length;
    }

    /** Heroes who stand in the city fight its beast. */
    async requestWorldClearMonster(cityId: number, tlHeroId: readonly number[]): Promise<boolean> {
        const reply = await this.ask(RequestWorldClearMonster, { cityId, tlHeroId: [...tlHeroId] });
        if (!reply) return false;
        const { cmdWorldMonsterInvasionInfo: beast } = reply;
        this.heroes.set(beast.cityId, reply.tlHeroId);
        const { rewardStatus, soldierNumber, isBattle, lastRecoverTime } = beast;
        this._tlCmdWorldMonsterInvasionInfo = this._tlCmdWorldMonsterInvasionInfo.map((one) =>
            one.cityId === beast.cityId ? { ...one, rewardStatus, soldierNumber, isBattle, lastRecoverTime } : one,
        );
        return true;
    }

    async requestWorldMonsterReward(cityId: number): Promise<void> {
        const reply = await this.ask(RequestWorldMonsterReward, { cityId });
        if (!reply) return;
        this.updateCmdMonsterChangeBroMsg(reply);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}
