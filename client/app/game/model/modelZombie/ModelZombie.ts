import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { RequestWorldOccupyNpc } from '#app/generated/requestMsg/RequestWorldMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { hasZombies, Take } from '#app/game/model/world/cityRules';
import { ToolSet } from '#framework/base/ToolSet';
import { FW } from '#framework/FW';

/** For so long a hero is seen fighting. */
const FIGHT = 3000;

/** Zombies that wait to be cleared from cities. */
export class ModelZombie extends ModelBehavior {
    static override readonly __cname = 'ModelZombie';

    private readonly toolSet = new ToolSet();
    /** Cities that are being cleared, with the player's hero who does it. */
    private readonly clearing = new Map<number, number>();

    override exit(): void {
        this.toolSet.removeAll();
        this.clearing.clear();
    }

    /** Whether zombies keep the player from the reward of a city that his force has taken. */
    checkHasZombies(cityId: number): boolean {
        const city = DI.CacheMgr.getCmdWorldCity(cityId);
        if (!city || !DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(cityId)) return false;
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        const { occupyReward } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
        return hasZombies(occupyReward, city.take ?? Take.notYet);
    }

    checkIsClearing(cityId: number): boolean {
        return this.clearing.has(cityId);
    }

    /** A hero who stands in the city fights its zombies. It is over at once; the player sees it last for a moment. */
    async requestOccupyNpc(cityId: number, heroResId: number): Promise<void> {
        if (this.clearing.has(cityId)) return DI.showTip(FW.G_W('正在清除丧尸中！'));
        this.clearing.set(cityId, heroResId);
        DI.DIEvent.dispatchEvent(DIEventType.removeZombiesHeroWar, heroResId);
        const reply = await this.ask(RequestWorldOccupyNpc, { cityId, heroResId });
        if (reply) this.toolSet.addDelay(FIGHT, () => this.endFight(cityId), this);
        else this.free(cityId);
    }

    private endFight(cityId: number): void {
        this.free(cityId);
        const isCleared = !this.checkHasZombies(cityId);
        DI.showTip(FW.G_W(isCleared ? '丧尸已清除，可以视察城池了！' : '清除失败，丧尸仍在城中！'));
    }

    private free(cityId: number): void {
        const heroResId = this.clearing.get(cityId);
        if (!this.clearing.delete(cityId)) return;
        DI.DIEvent.dispatchEvent(DIEventType.removeZombiesHeroFree, heroResId!);
    }
}
