/*
 * Shows a building's present level beside its next one, with income, heroes, price, rank and the
 * next reward. A change of the building or of the role, or coming back on top, leads to
 * `updateLevelInfo`, which reads everything afresh and draws it whole. The button is handed to
 * `BuildingUpgrade`, which sends the request and calls back with the rewards of the level reached.
 * That callback plays effects and nothing else; texts and numbers follow from the cache events.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Text } from '#platform/ui/text/Text';
import { DI } from '#app/controller/DI';
import type { Goods } from '#app/ref/goodsRules';
import { LEVEL_UP } from '#app/game/ctrl/tip/GainEffects';
import { CountingNumbers } from '#app/game/uiBase/CountingNumbers';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { BuildingUpgrade, nextLevelOf } from './BuildingUpgrade';
import { DialogEffects } from '../DialogEffects';
import { drawOwnBuilding } from '../drawBuilding';

/**
 * Distance between the levels at which the dialog looks for a reward.
 */
const REWARD_STEP = 25;
const BOX_LIGHT = 'ui://新建筑弹窗/组件_特效_建筑升级宝箱光效';

/** The next level of a building, loaded with its id: what it brings, what it takes, and a button that can be held. */
export class LayerMainCityBuildingLevel extends GameLayer.of('ui://建筑系统/组件_建筑_升级')<number> {
    static override readonly __cname = 'LayerMainCityBuildingLevel';
    /**
     * Called after the server has agreed and while the layer is still valid, so the callback may
     * touch the components at once.
     */
    private readonly upgrade = new BuildingUpgrade(this, (_, rewards) => this.onLevelUp(rewards));
    private readonly effects = new DialogEffects(this);
    private readonly numbers = new CountingNumbers(this);

    /**
     * The level comes from CmdBuilding, gold and rank from CmdRole, so a change in either can
     * alter what the button and the conditions show.
     */
    override init(): void {
        DI.CacheMgr.setEventChange('CmdBuilding', this, this.updateLevelInfo);
        DI.CacheMgr.setEventChange('CmdRole', this, this.updateLevelInfo);
        this.updateLevelInfo();
    }

    /** The player may come back with a privilege. */
    override becomeTop(): void {
        this.updateLevelInfo();
    }

    updateLevelInfo(): void {
        const { com } = this;
        const buildingId = this.proxy.initParams;
        const { name } = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!;
        this.setTitle(StringUtil.format(FW.G_W('{0}升级'), name));
        drawOwnBuilding(com, buildingId);
        // Without a record the building counts as level 1, just as in `nextLevelOf`; the two
        // defaults must agree for the comparison below.
        const { level = 1 } = DI.CacheMgr.getCmdBuilding(buildingId) ?? {};
        const next = nextLevelOf(buildingId);
        // `nextLevelOf` falls back to the row of the present level when there is no higher one, so
        // equal levels mean the top.
        const isTop = next.level === level;
        com.setSelectedPage('满级', isTop ? '是' : '否');
        com.setSelectedPage('下级奖励', isTop ? '无' : '有');
        com.tm('text_curlevel').setVar('level', level).flushVars();
        com.tm('text_nextlevel').setVar('level', next.level).flushVars();
        this.countIncome(com.tm('text_dollar_tip'), level);
        this.countIncome(com.tm('text_lollar_up'), next.level);
        com.setSelectedPage('驻守', heroesAt(next.level) > heroesAt(level) ? '增加' : '不变');
        com.tm('text_property').setVar('num', heroesAt(level)).flushVars();
        com.tm('text_up').text = StringUtil.format(FW.G_W('{0}个'), heroesAt(next.level));
        // Rounds up to the next multiple of 25, and a next level that is one itself stays: 25
        // gives 25, 26 gives 50, 61 gives 75.
        this.updateReward(REWARD_STEP * Math.ceil(next.level / REWARD_STEP));
        this.updateConditions(next);
        this.upgrade.bind(com.tm('btn_level'), buildingId);
    }

    /**
     * Takes the level as a parameter, so that one method serves both the present income and that
     * of the next level. The number counts up in steps, and the callback puts each of them in
     * short form into the text.
     */
    private countIncome(text: Text<'num'>, level: number): void {
        const buildingId = this.proxy.initParams;
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const income = subBuildingProduce.getBuildingProdece(buildingId, null, null, level);
        this.numbers.show(text, buildingId, income, (gold) => text.setVar('num', BigNum.shortNum(gold)).flushVars());
    }

    /** What the next level with a reward brings. */
    private updateReward(level: number): void {
        const { com } = this;
        // No row for that level and a row without rewards both end as undefined; the box then
        // loses its picture and its click.
        const reward = DI.Ref.RefMgrbuildingLevel.getRef('level', level)?.rewards[0];
        const box = com.tm('box_icon');
        com.tm('text_rewardInfo').setVar('level', level).flushVars();
        box.url = reward ? iconOf(reward) : '';
        // The tip is tied to this reward, so the click is set anew with every redraw. Left in
        // place, it would go on showing the former one.
        if (reward) box.setClick(() => DI.CtrlMgr.CtrlBag.showItmeTips({ resId: reward.resId, numStr: '1' }), this);
        else box.removeClick();
    }

    private updateConditions({ level, consume }: { level: number; consume: string }): void {
        const { com } = this;
        const { CtrlMilitaryRank } = DI.CtrlMgr;
        const { gold, militaryRank } = DI.ModelMgr.ModelRole.CmdRole;
        // The limit is compared with the next level, not the present one: with a limit of 60, a
        // building at 59 passes and one at 60 doesn't. `BuildingUpgrade` tests the same before it
        // sends.
        const isRankOK = CtrlMilitaryRank.maxBuildingLevel >= level;
        const isGoldOK = BigNum.isGreaterThanOrEqualTo(gold, consume);
        com.tm('btn_military_box').selected = isRankOK;
        // With the rank reached the text names the player's present rank, otherwise the way to a
        // rank that allows the level.
        com.tm('text_military').text = isRankOK
            ? StringUtil.format(FW.G_W('军衔达到{0}'), DI.Ref.RefMgrmilitaryRank.getRef('id', militaryRank)!.name)
            : CtrlMilitaryRank.wayTo('maxBuildingLevel', level);
        com.tm('btn_rank').setClick(() => CtrlMilitaryRank.showRankFor('maxBuildingLevel', level), this);
        com.tm('btn_consume_box').selected = isGoldOK;
        const price = com.tm('text_consume');
        this.numbers.show(price, this.proxy.initParams, consume, (gold) => (price.text = BigNum.shortNum(gold)));
        // Without gold the button leads to where it can be had.
        com.setSelectedPage('升级', !isRankOK && isGoldOK ? '否' : '是');
    }

    /**
     * Takes the first reward only. A level without rewards skips the box and just shows the
     * growth. Nothing is awaited, so a held button can go on meanwhile.
     */
    private onLevelUp([reward]: readonly Goods[]): void {
        if (reward) void this.playBox(reward);
        this.com.tmt('grow').play();
        void this.effects.play(LEVEL_UP, this.com.tm('节点_特效'), 0.85);
    }

    /** The box of the new level jumps out, and is gone in a flash. */
    private async playBox(reward: Goods): Promise<void> {
        const { com } = this;
        com.tm('img_box').url = iconOf(reward);
        com.setSelectedPage('宝箱', '有');
        await this.effects.play(BOX_LIGHT, com.tm('startPos'), 1.25);
        // The layer may have been closed while the light was playing.
        if (!this.isValid) return;
        com.tmt('t0').play(() => {
            void this.effects.play(BOX_LIGHT, com.tm('endPos'));
            com.setSelectedPage('宝箱', '无');
        });
    }
}

export const MainCityBuildingLevel = GameLayerProxy.of('MainCityBuildingLevel', LayerMainCityBuildingLevel);

/**
 * A level without a row counts as no heroes. This constant and the next stand below the class,
 * which works because they are first used when a method runs, after the module has loaded.
 */
const heroesAt = (level: number): number => DI.Ref.RefMgrbuildingLevel.getRef('level', level)?.heroMaxNum ?? 0;
const iconOf = ({ resId }: Goods): string => ResourceMgr.handlePath(DI.Ref.getRefBigIconById(resId));
