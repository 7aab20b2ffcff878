/*
 * Shows a city's beast with its level, power, reward and remaining armies, and leads to the attack
 * or to the running battle. init draws once what depends on the beast alone; updateView then
 * refreshes what changes, every second and whenever the server reports a change. As soon as the
 * beast is no longer alive, updateView closes the window. attack and watch hand the city's id to
 * other screens and close this one, and release destroys the figure that drawBeast made.
 */
import { DI } from '#app/controller/DI';
import { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import { beastFacts, RewardStatus } from '#app/game/model/monsterInvasion/monsterRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';

/** For each step of the beast's `scale`. */
const FIGURE = 0.9;

/** The beast of a city: what it is worth, and the way to fight it. Loaded with the city's id. */
export class LayerMonsterInvasion extends GameLayer.of('ui://异兽入侵/组件_异兽入侵')<number> {
    static override readonly __cname = 'LayerMonsterInvasion';
    private cityId = 0;
    /**
     * Stays undefined if the city had no beast on loading, so release has to allow for that.
     */
    private figure: SoldierAni | undefined;

    override init(cityId: number): void {
        const { com } = this;
        this.cityId = cityId;
        com.tm('com_pub_layer').title = DI.Ref.RefMgrcity.getRef('id', cityId)!.name;
        com.tm('btn_attack').setClick(this.attack, this);
        com.tm('btn_watch').setClick(this.watch, this);
        // The countdown is worked out from the present time, so it moves on only when updateView
        // runs again.
        this.toolSet.addTimer(1000, this.updateView, this);
        // Shows a change in the armies or the battle without waiting up to a second for the timer.
        DI.Net.addEvent('CmdMonsterChangeBroMsg', this, () => this.toolSet.addDelay(0, this.updateView, this));
        const info = DI.ModelMgr.ModelMonsterInvasion.getCityMonsterInvasionInfo(cityId);
        // Without a beast nothing is drawn, and updateView closes the window right after.
        if (info) this.drawBeast(info.monsterId);
        this.updateView();
    }

    private drawBeast(monsterId: number): void {
        const { com } = this;
        const row = DI.Ref.RefMgrmonsterInvasion.getRef('id', monsterId)!;
        // Only season 1 has its own reward and armies; any other season, the fifth as well as the
        // second, takes the columns of season 2.
        const isFirst = DI.ModelMgr.ModelServer.serverSeasons === 1;
        const { level, power } = beastFacts(monsterId, DI.Ref);
        com.tm('text_name').text = row.name;
        com.tm('text_level').text = StringUtil.format(FW.G_W('等级 {0}'), level);
        com.tm('text_power').text = StringUtil.format(FW.G_W('战力 {0}'), power);
        const reward = isFirst ? row.reward_season_1 : row.reward_season_2;
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list_reward'), reward);
        // The first army of the list lends its hero as the figure, so the list must not be empty.
        const [armyId] = isFirst ? row.npcList_season_1 : row.npcList_season_2;
        this.figure = SoldierAni.createHero(DI.Ref.RefMgrarmy.getRef('id', armyId!)!.heroResId, true);
        // A row with scale 2 gives 0.9 * 2 = 1.8.
        this.figure.container.setScale(FIGURE * row.scale).toParent(com.tm('组件_异兽'));
        this.figure.playIdle();
    }

    private updateView(): void {
        const { ModelMonsterInvasion } = DI.ModelMgr;
        const info = ModelMonsterInvasion.getCityMonsterInvasionInfo(this.cityId);
        // Beaten, or gone.
        if (info?.rewardStatus !== RewardStatus.alive) return this.unload();
        const { com } = this;
        const { number, nextAt } = ModelMonsterInvasion.getArmies(info);
        // With 3 of 5 armies left the bar gets value 3 and max 5. The max comes from the table by
        // the beast's id, the value from the present state.
        Object.assign(com.tm('bar_soldier'), { max: beastFacts(info.monsterId, DI.Ref).armies, value: number });
        // Milliseconds until the next army returns: 65000 if that is 65 seconds away. A nextAt of
        // 0 means that none is due, and the next line then shows no text.
        const left = TimeUtil.timeMillisecond2HMSStr(nextAt - TimeUtil.now());
        com.tm('text_recover').text = nextAt ? StringUtil.format(FW.G_W('{0} 后恢复一支'), left) : '';
        com.setSelectedPage('状态', info.isBattle ? '战斗' : '入侵');
    }

    private attack(): void {
        const { cityId } = this;
        // Read at the click, before the world's controller is there: with a hero in the city the
        // choice of heroes opens, without one the hint that nobody is there.
        const isThere = DI.ModelMgr.ModelMainWorldCity.getCityCmdHero(cityId).length > 0;
        void DI.CtrlMgr.getCtrlMainWorld((world) => {
            if (isThere) world.mainWorldGotoCity.load({ cityId, type: 'occupyMonsterInvasion' });
            else world.monsterInvasionTipNotArmy.load(cityId);
        });
        this.unload();
    }

    private watch(): void {
        const { cityId } = this;
        void DI.CtrlMgr.getCtrlBattle((battle) => void battle.showWorldMonsterInvasionBattle(cityId));
        this.unload();
    }

    override release(): void {
        // The figure is created here and not by the layer's own component, so it is destroyed here
        // too.
        this.figure?.destroy();
    }
}

export const MonsterInvasion = GameLayerProxy.of('MonsterInvasion', LayerMonsterInvasion);
