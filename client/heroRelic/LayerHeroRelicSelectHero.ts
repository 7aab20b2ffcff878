/*
 * Lets the player set up a line-up for one stage, whose number is the layer's parameter, and
 * starts the fight. It begins with the heroes that the server told last. `fight` sends the
 * line-up, closes this layer and the stage, and hands the reply to the battle, along with what the
 * report will need.
 */
import { FW } from '#framework/FW';
import type { CtrlBattle } from '#battle/CtrlBattle';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestDuplicateBattle } from '#app/generated/requestMsg/RequestDuplicateMsg';
import type { HeroChange } from '#app/game/ctrl/lineUp/LayerChangeHero';
import { LayerLineUp } from '#app/game/ctrl/lineUp/LayerLineUp';
import type { LineUpHero } from '#app/game/ctrl/lineUp/showLineUp';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { CtrlHeroRelic } from './CtrlHeroRelic';
import { relicEnemies } from './relicEnemies';

/** The player's line-up against those who wait in a stage. Opened with the stage. */
export class LayerHeroRelicSelectHero extends LayerLineUp<number> {
    static override readonly __cname = 'LayerHeroRelicSelectHero';
    private ctrl!: CtrlHeroRelic;

    override async initAsync(): Promise<void> {
        this.ctrl = await DI.CtrlMgr.getCtrlCtrlHeroRelic();
    }

    override init(): void {
        this.com.setSelectedPage('扫荡', '否');
        // A hero missing from the cache becomes 0, an empty place, instead of being removed. The
        // others so keep their places: of 11, 12, 13 without 12 remains 11, 0, 13.
        this.showLineUps((this.ctrl.info?.tlHeroResId ?? []).map((id) => (DI.CacheMgr.getCmdHero(id) ? id : 0)));
    }

    getEnemyDataList(): LineUpHero[] {
        return relicEnemies(this.proxy.initParams);
    }

    protected openChange(change: HeroChange): void {
        this.ctrl.heroRelicChangeHero.load(change);
    }

    protected async fight(battle: CtrlBattle): Promise<void> {
        const chapter = this.proxy.initParams;
        // A copy, so that the heroes looked up after the reply are the ones that were sent, even
        // if the line-up changes during the wait.
        const tlHeroResId = [...this.lineUp];
        // Places hold 0 when empty, so one hero anywhere is enough to fight.
        if (!tlHeroResId.some(Boolean)) return DI.showTip(FW.G_W('上阵英雄不能为空'));
        const reply = await this.ask(RequestDuplicateBattle, { chapter, tlHeroResId });
        if (!reply) return;
        const { tlCmdBattleWrap, duplicateReport, star } = reply;
        const heroes = tlHeroResId.map((id) => (id ? DI.CacheMgr.getCmdHero(id) : undefined));
        // The report leads back to the stage.
        this.ctrl.heroRelicStage.unload();
        this.unload();
        battle.showBattle(enumBattleType.duplicate, tlCmdBattleWrap, { duplicateReport, star, chapter, heroes });
    }
}

export const HeroRelicSelectHero = GameLayerProxy.of('HeroRelicSelectHero', LayerHeroRelicSelectHero);
