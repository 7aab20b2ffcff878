import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { RequestWorldOccupyNpc, RequestWorldZombieCityList } from '#app/generated/requestMsg/RequestWorldMsg';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { hasZombies, Take } from '#app/game/model/world/cityRules';
import type { Goods } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ToolSet } from '#framework/base/ToolSet';
import { FW } from '#framework/FW';
import type { CmdBattleField, CmdWorldZombieCity, CmdWorldZombieInfo } from '#protobuf/messages';
import { MarchType } from '#app/game/model/world/marchRules';
import { armiesOfZombies, ZOMBIES_STAY } from './zombieRules';

/** For so long a hero is seen fighting. */
const FIGHT = 3000;

/** Zombies that wait to be cleared from cities. */
export class ModelZombie extends ModelBehavior {
    static override readonly __cname = 'ModelZombie';

    private readonly toolSet = new ToolSet();
    /** Cities that are being cleared, with the player's hero who does it. */
    private readonly clearing = new Map<number, number>();
    /** Own heroes on their way to a city with zombies. */
    private readonly coming = new Map<number, number>();

    /** What besieges cities today, as last heard. */
    private _tlCmdWorldZombieInfo: readonly CmdWorldZombieInfo[] | null = null;

    override enter(): void {
        DI.Net.addEvent('CmdWorldZombieBroMsg', this, this.updateInfo);
    }

    override afterEnterGame(): void {
        this.toolSet.addTimer(1000, this.watchArrivals, this);
    }

    override async askServer(): Promise<void> {
        const reply = await this.ask(RequestWorldZombieCityList, {}, 'quietly');
        if (reply) this.updateInfo(reply);
    }

    override exit(): void {
        DI.Net.removeEvent('CmdWorldZombieBroMsg', this, this.updateInfo);
        this._tlCmdWorldZombieInfo = null;
        this.toolSet.removeAll();
        this.clearing.clear();
        this.coming.clear();
    }

    private updateInfo({ tlCmdWorldZombieInfo }: { tlCmdWorldZombieInfo: readonly CmdWorldZombieInfo[] }): void {
        this._tlCmdWorldZombieInfo = tlCmdWorldZombieInfo;
        DI.DIEvent.dispatchEvent(DIEventType.zombieRefresh);
    }

    // ---- the sieges of the day

    get tlCmdWorldZombieInfo(): readonly CmdWorldZombieInfo[] | null {
        return this._tlCmdWorldZombieInfo;
    }
    private get current(): CmdWorldZombieInfo | undefined {
        return this._tlCmdWorldZombieInfo?.find(({ tlCmdWorldZombieCity }) => tlCmdWorldZombieCity.length);
    }
    /** From when they are seen coming until the last are beaten. */
    checkIsShowZombieIcon(): boolean {
        return !!this.current;
    }
    /** The kind that is there, or on its way. */
    getIconType(): number {
        return this.current?.type ?? 0;
    }
    getTlCmdWorldZombieCityByType(kind: number): readonly CmdWorldZombieCity[] {
        return this._tlCmdWorldZombieInfo?.find(({ type }) => type === kind)?.tlCmdWorldZombieCity ?? [];
    }
    checkIsZombieCity(cityId: number): boolean {
        return !!this.current?.tlCmdWorldZombieCity.some((city) => city.cityId === cityId);
    }
    /** The hour at which they attack the city. */
    getZombieRefreshHour(cityId: number): number {
        return this.checkIsZombieCity(cityId) ? this.current!.refreshHour : 0;
    }
    /** Milliseconds until they attack. */
    getTimeToSiege(): number {
        const now = TimeUtil.now();
        return this.current ? TimeUtil.getDayHourTime(now, this.current.refreshHour) - now : 0;
    }
    /** Milliseconds until the last are gone. */
    getTimeToLeave(): number {
        return this.getTimeToSiege() + ZOMBIES_STAY * 3_600_000;
    }
    /** Whether they stand before a city of the player's force. */
    checkIsBesieged(cityId: number): boolean {
        const { ModelMainWorldCity } = DI.ModelMgr;
        return (
            this.checkIsZombieCity(cityId) &&
            this.getTimeToSiege() <= 0 &&
            ModelMainWorldCity.checkCityIsSelfForce(cityId)
        );
    }

    /** The armies of the siege. */
    getBesiegers(): readonly number[] {
        const { serverSeasons } = DI.ModelMgr.ModelServer;
        return armiesOfZombies(this.getIconType(), serverSeasons, DI.Ref).map(({ id }) => id);
    }

    // ---- zombies that the player's heroes can fight

    /** Who has to be beaten there, and what that brings. */
    getZombies(cityId: number): { armies: readonly number[]; reward: readonly Goods[] } {
        const { cityType, occupyNpc } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        if (!this.checkIsBesieged(cityId)) {
            return { armies: occupyNpc, reward: DI.Ref.RefMgrcityType.getRef('type', cityType)!.occupyReward };
        }
        const armies = this.getBesiegers();
        return { armies, reward: DI.Ref.RefMgrarmy.getRef('id', armies[0]!)!.reward };
    }

    /** Whether zombies besiege a city of the player's force, or keep him from its reward. */
    checkHasZombies(cityId: number): boolean {
        const city = DI.CacheMgr.getCmdWorldCity(cityId);
        if (!city || !DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(cityId)) return false;
        if (this.checkIsBesieged(cityId)) return true;
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        const { occupyReward } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
        return hasZombies(occupyReward, city.take ?? Take.notYet);
    }

    checkIsClearing(cityId: number): boolean {
        return this.clearing.has(cityId);
    }

    /** Whoever was sent to clear a city begins when he has arrived, wherever the player looks meanwhile. */
    private watchArrivals(): void {
        const { ModelMainWorldCity, ModelMarch } = DI.ModelMgr;
        const marches = ModelMarch.getSelfTlCmdMarch();
        for (const [hero, cityId] of this.coming) {
            if (marches.some(({ heroResId }) => heroResId === hero)) continue;
            this.coming.delete(hero);
            const isThere = ModelMainWorldCity.getCityCmdHero(cityId).some(({ resId }) => resId === hero);
            if (isThere && this.checkHasZombies(cityId) && !this.checkIsClearing(cityId)) {
                void this.requestOccupyNpc(cityId, hero);
            }
        }
        for (const { heroResId, tlCityId, marchType } of marches) {
            const cityId = tlCityId.at(-1)!;
            if (marchType === MarchType.recall || !this.checkHasZombies(cityId)) this.coming.delete(heroResId);
            else this.coming.set(heroResId, cityId);
        }
    }

    /** A hero who stands in the city fights its zombies. It is over at once; the player sees it last for a moment. */
    async requestOccupyNpc(cityId: number, heroResId: number): Promise<void> {
        if (this.clearing.has(cityId)) return DI.showTip(FW.G_W('正在清除丧尸中！'));
        this.clearing.set(cityId, heroResId);
        DI.DIEvent.dispatchEvent(DIEventType.removeZombiesHeroWar, heroResId);
        const reply = await this.ask(RequestWorldOccupyNpc, { cityId, heroResId });
        const end = reply?.tlCmdBattleWrap.at(-1)?.cmdBattleField;
        if (end) this.toolSet.addDelay(FIGHT, () => this.endFight(cityId, end), this);
        else this.free(cityId);
    }

    private endFight(cityId: number, { battleWinFightType, tlCmdGoods }: CmdBattleField): void {
        this.free(cityId);
        if (battleWinFightType !== BattleFightType.atk) DI.showTip(FW.G_W('没打过，丧尸还在城里。换更强的英雄再试'));
        else if (tlCmdGoods.length) DI.CtrlMgr.CtrlTip.showRewardGet(tlCmdGoods);
        else DI.showTip(FW.G_W('丧尸已清除，可以视察城池了！'));
    }

    private free(cityId: number): void {
        const heroResId = this.clearing.get(cityId);
        if (!this.clearing.delete(cityId)) return;
        DI.DIEvent.dispatchEvent(DIEventType.removeZombiesHeroFree, heroResId!);
    }
}
