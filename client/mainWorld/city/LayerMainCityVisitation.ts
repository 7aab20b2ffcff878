/*
 * Shows the zombies at a city and its reward, with one button that claims the reward, fights or
 * sends heroes. Which of these applies isn't stored: updateView and onClickOk each ask the models
 * anew, and both have to test in the same order for the button to do what its page says. The
 * window redraws on zombieRefresh and on changes to marches and cities, and closes itself once
 * there are neither zombies nor a visitation left.
 */
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { byPower } from '#app/game/model/hero/heroRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';

/** An own city whose reward waits, and the zombies that have to go before. Loaded with the city's id. */
export class LayerMainCityVisitation extends GameLayer.of('ui://世界弹窗/组件_城池视察')<number> {
    static override readonly __cname = 'LayerMainCityVisitation';
    private cityId = 0;

    override init(cityId: number): void {
        const { com } = this;
        // Has to be set before the first updateView below, which looks everything up by this id.
        this.cityId = cityId;
        // The id must have a row in the city table, otherwise this throws before any handler is
        // set.
        com.tm('com_pub_layer').title = DI.Ref.RefMgrcity.getRef('id', cityId)!.name;
        com.tm('list_zombie').init(this, this.renderZombies);
        com.tm('btn_ok').setClick(this.onClickOk, this);
        DI.DIEvent.addEvent(DIEventType.zombieRefresh, this, this.updateView);
        followRecords(this, ['CmdMarch', 'CmdWorldCity'], this.updateView);
        this.updateView();
    }

    private updateView(): void {
        const { ModelMainWorldCity, ModelZombie } = DI.ModelMgr;
        const isWaiting = ModelZombie.checkHasZombies(this.cityId);
        // Fetched, or lost to others.
        if (!isWaiting && !ModelMainWorldCity.tryCityVisitation(this.cityId, false)) return this.unload();
        const { armies, reward } = ModelZombie.getZombies(this.cityId);
        this.com.tm('list_zombie').update(armies, armies.length);
        DI.CtrlMgr.CtrlCommon.setRewardList(this.com.tm('list_reward'), reward);
        this.com.setSelectedPage('围城', ModelZombie.checkIsBesieged(this.cityId) ? '是' : '否');
        // Zombies and a hero with soldiers give '清除', zombies without such a hero '派遣', and no
        // zombies '领取'.
        this.com.setSelectedPage('状态', isWaiting ? (this.heroThere() ? '清除' : '派遣') : '领取');
    }

    private renderZombies(_: number, row: Com<'ui://世界弹窗/组件_城池视察_丧尸'>, armyId: number): void {
        const army = DI.Ref.RefMgrarmy.getRef('id', armyId)!;
        row.tm('com_item_hero').updateByRefId(army.heroResId);
        row.tm('text_name').text = army.name;
        // Both kinds of soldiers are added before shortening: 300 and 200 are shown as 500.
        row.tm('text_number').text = BigNum.shortNum(army.firstSoldierNum + army.secondSoldierNum);
    }

    /** The strongest of the player's heroes in the city who has soldiers with him. */
    private heroThere(): CmdHero | undefined {
        const { ModelHero, ModelMainWorldCity } = DI.ModelMgr;
        // A hero without soldiers doesn't count as present, however strong he is. If none is left,
        // the result is undefined and the button offers to send some.
        const heroes = ModelMainWorldCity.getCityCmdHero(this.cityId).filter((hero) => ModelHero.hadSoldier(hero));
        return heroes.toSorted(byPower)[0];
    }

    private onClickOk(): void {
        const { cityId } = this;
        const { ModelMainWorldCity, ModelZombie } = DI.ModelMgr;
        const hero = this.heroThere();
        // The visitation is tried with true here, while updateView passes false and uses just the
        // answer. Zombies are tested first, so a hero in the city matters only while there are
        // some.
        if (!ModelZombie.checkHasZombies(cityId)) ModelMainWorldCity.tryCityVisitation(cityId, true, 1);
        else if (hero) void ModelZombie.requestOccupyNpc(cityId, hero.resId);
        else {
            void DI.CtrlMgr.getCtrlMainWorld((world) =>
                world.mainWorldGotoCity.load({ cityId, type: 'removeZombies' }),
            );
        }
        // Closes after each of the three ways, without waiting for the request or for the world to
        // load.
        this.unload();
    }
}

export const MainCityVisitation = GameLayerProxy.of('MainCityVisitation', LayerMainCityVisitation);
