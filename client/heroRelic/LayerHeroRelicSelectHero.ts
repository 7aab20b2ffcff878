import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestDuplicateBattle } from '#app/generated/requestMsg/RequestDuplicateMsg';
import { letDrag, type LineUpHero, type LineUpRow, showPlace } from '#app/game/ctrl/lineUp/showLineUp';
import { PLACES } from '#app/game/model/duplicate/relicRules';
import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { CtrlHeroRelic } from './CtrlHeroRelic';
import { relicEnemies } from './relicEnemies';

/** The player's line-up against those who wait in a stage. Opened with the stage. */
export class LayerHeroRelicSelectHero extends GameLayer.of('ui://竞技场/组件_竞技场_布阵')<number> {
    static override readonly __cname = 'LayerHeroRelicSelectHero';
    private ctrl!: CtrlHeroRelic;
    /** Hero ids by place; 0 where nobody stands. */
    private lineUp: readonly number[] = [];

    override async initAsync(): Promise<void> {
        this.ctrl = await DI.CtrlMgr.getCtrlCtrlHeroRelic();
    }

    override init(stage: number): void {
        const { com } = this;
        const enemies = relicEnemies(stage);
        com.setSelectedPage('扫荡', '否');
        com.tm('list_left').init(this, this.renderOwn, (index) => this.change(index));
        com.tm('list_right').init(this, this.renderEnemy);
        com.tm('list_right').update(enemies);
        com.tm('文本_敌方部队').text = StringUtil.format(FW.G_W('敌方部队{0}/{1}'), enemies.length, PLACES);
        com.tm('按钮_挑战').setClick(this.fight, this);
        const last = (this.ctrl.info?.tlHeroResId ?? []).map((id) => (DI.CacheMgr.getCmdHero(id) ? id : 0));
        const strongest = inLineUpOrder(DI.CacheMgr.getTlCmdHero(), []).map(({ resId }) => resId);
        this.onHeroChange(last.some(Boolean) ? last : strongest);
    }

    /** Takes a line-up, by place. */
    onHeroChange(lineUp: readonly number[]): void {
        this.lineUp = Array.from({ length: PLACES }, (_, i) => lineUp[i] ?? 0);
        const count = this.lineUp.filter(Boolean).length;
        this.com.tm('文本_我方部队').text = StringUtil.format(FW.G_W('我方部队{0}/{1}'), count, PLACES);
        this.com.tm('list_left').update(this.lineUp);
    }

    private renderOwn(index: number, item: LineUpRow, heroId: number): void {
        showPlace(item, heroId ? DI.CacheMgr.getCmdHero(heroId) : undefined, FW.G_W('点击选择英雄'));
        letDrag(this.com.tm('list_left'), item, index, !!heroId, (to) => this.move(index, to));
    }

    private renderEnemy(_: number, item: LineUpRow, enemy: LineUpHero): void {
        showPlace(item, enemy);
    }

    private move(from: number, to: number): void {
        const lineUp = [...this.lineUp];
        [lineUp[from], lineUp[to]] = [lineUp[to]!, lineUp[from]!];
        this.onHeroChange(lineUp);
    }

    private change(index: number): void {
        const callBack = (lineUp: number[]): void => {
            if (this.isValid) this.onHeroChange(lineUp);
        };
        this.ctrl.heroRelicChangeHero.load({ index, heroList: this.lineUp, callBack });
    }

    private async fight(): Promise<void> {
        const chapter = this.proxy.initParams;
        const tlHeroResId = [...this.lineUp];
        if (!tlHeroResId.some(Boolean)) return DI.showTip(FW.G_W('上阵英雄不能为空'));
        const reply = await this.ask(RequestDuplicateBattle, { chapter, tlHeroResId });
        if (!reply) return;
        const { tlCmdBattleWrap, duplicateReport, star } = reply;
        const heroes = tlHeroResId.map((id) => (id ? DI.CacheMgr.getCmdHero(id) : undefined));
        // The report leads back to the stage.
        this.ctrl.heroRelicStage.unload();
        this.unload();
        const battle = await DI.CtrlMgr.getCtrlBattle();
        battle.showBattle(enumBattleType.duplicate, tlCmdBattleWrap, { duplicateReport, star, chapter, heroes });
    }
}

export const HeroRelicSelectHero = GameLayerProxy.of('HeroRelicSelectHero', LayerHeroRelicSelectHero);
