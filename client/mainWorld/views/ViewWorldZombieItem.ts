/*
 * Shows a siege by zombies at a city, first as a sign with a countdown and, once the siege has
 * begun, also as a horde of figures. look does the work and can be repeated: it creates the sign
 * and the horde once each, renews the time and the animation every time, and clears both when the
 * city is no longer concerned. The sign keeps its size on the screen, while the horde belongs to
 * the map and scales with it.
 */
import { DI } from '#app/controller/DI';
import { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import { CityType } from '#app/game/model/world/cityRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { ViewWorldCitySign } from './ViewWorldCitySign';

/**
 * The figures get this once and are left out of mapScale.
 */
const FIGURE = 0.9;
/** From the middle of the horde to each of its zombies. */
const PLACES = [
    [-34, -22],
    [38, -8],
    [0, 16],
] as const;
/** The time stands below the city's name, and below the hours in which others may fight for it. */
const [BELOW_NAME, BELOW_HOURS] = [34, 66];

/** Zombies that besiege a city: when they attack, and from then on who they are. */
export class ViewWorldZombieItem extends ViewWorldCitySign {
    static override readonly __cname = 'ViewWorldZombieItem';

    private sign: Com<'ui://世界/组件_世界_尸潮'> | undefined;
    /**
     * Empty until the siege begins, which is also how look knows that it still has to be built.
     */
    private horde: SoldierAni[] = [];

    override load(parent: Com, cityCom: Com): void {
        this.stand(parent, cityCom, 'cityTime');
    }

    protected override look(): void {
        const { ModelMainWorldCity, ModelZombie } = DI.ModelMgr;
        if (ModelMainWorldCity.getIsGuideWorld() || !ModelZombie.checkIsZombieCity(this.id)) return this.clear();
        // Above 0 the attack is still to come; at 0 or below it has begun.
        const left = ModelZombie.getTimeToSiege();
        this.sign ??= this.addSign();
        this.sign.setSelectedPage('状态', left > 0 ? '预告' : '进行中');
        // With 90000 left the sign counts down the 90 seconds to the attack, and from 0 on it
        // counts the time until the zombies leave.
        const time = left > 0 ? left : ModelZombie.getTimeToLeave();
        this.sign.tm('文本_倒计时').text = TimeUtil.timeMillisecond2HMSStr(time);
        // Built once and not again while it stands, so the figures don't change in the course of a
        // siege.
        if (left <= 0 && !this.horde.length) this.addHorde();
        // Before the attack the horde is empty and the loop does nothing.
        const isFight = ModelZombie.checkIsClearing(this.id);
        for (const zombie of this.horde)
            if (isFight) zombie.playAttack(true);
            else zombie.playIdle();
    }

    private addSign(): Com<'ui://世界/组件_世界_尸潮'> {
        const sign = FW.FairyMgr.createCom('ui://世界/组件_世界_尸潮', 'pool')!;
        sign.toParent(this.getComParent(this.parent, 'zombieTime', 1));
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', this.id)!;
        // The hours of a diamonds city hang from the same point, cityTime, so there the sign moves
        // down from 34 to 66.
        sign.tm('组件_容器').y = cityType === CityType.diamonds ? BELOW_HOURS : BELOW_NAME;
        // Follows the container, at 62 for diamonds cities and at 30 for others.
        sign.tm('rewardBox').y = sign.tm('组件_容器').y - 4;
        const { rewardBox } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
        // A type that names no reward box gets a common picture.
        sign.tm('rewardBox').url = rewardBox || 'img_icon_lsbx_s-42.png';
        // Scaled at once for the present zoom; mapScale takes care of later changes.
        return sign.setPosition(this.anchor.x, this.anchor.y).setScale(1 / this.zoom);
    }

    private addHorde(): void {
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', this.id)!;
        const [x, y] = DI.Ref.RefMgrcityType.getRef('type', cityType)!.zombiePos;
        const { ModelZombie } = DI.ModelMgr;
        // Where only one is shown, the city's id picks it: of three armies, city 7 gets index 7 %
        // 3 = 1. The choice is thus steady for a city but differs between neighbours.
        const armies = ModelZombie.getBesiegers();
        // At noon so many cities are besieged that one has to stand for all before each.
        const shown = ModelZombie.getIconType() === 2 ? armies : [armies[this.id % armies.length]!];
        // Places are reused when there are more zombies than places, so a fourth would stand where
        // the first does.
        this.horde = shown.map((id, i) => {
            const zombie = SoldierAni.createHero(DI.Ref.RefMgrarmy.getRef('id', id)!.heroResId, true);
            const [dx, dy] = PLACES[i % PLACES.length]!;
            // Touches go through the figures to what is below them.
            zombie.container.touchable = false;
            zombie.container
                .setScale(FIGURE)
                .setPosition(this.x + x! + dx, this.y + y! + dy)
                .toParent(this.parent);
            return zombie;
        });
    }

    override mapScale(scale: number): void {
        super.mapScale(scale);
        this.sign?.setScale(1 / scale);
    }

    /**
     * Leaves the sign undefined and the horde empty, the two states from which look builds them
     * again.
     */
    private clear(): void {
        FW.FairyMgr.deleteObject(this.sign);
        this.sign = undefined;
        for (const zombie of this.horde) zombie.destroy();
        this.horde = [];
    }

    override destroy(): void {
        this.clear();
        super.destroy();
    }
}
