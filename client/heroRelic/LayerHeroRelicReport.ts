import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { BattleReport } from '#battle/battleParams';
import type { CmdDuplicateReport } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { type LineUpHero, type LineUpRow, showPlace } from '#app/game/ctrl/lineUp/showLineUp';
import { CLEARED, PLACES } from '#app/game/model/duplicate/relicRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { relicEnemies } from './relicEnemies';

/** What the replay hands over. */
interface Result {
    duplicateReport: CmdDuplicateReport;
    star: number;
    chapter: number;
    /** By place. */
    heroes: readonly (LineUpHero | undefined)[];
}

const SIDES = ['左', '右'] as const;

/** How a fight in the relics went: stars won, and soldiers left. Lies over the replay, ends it, and leads back to the stage. */
export class LayerHeroRelicReport extends GameLayer.of('ui://竞技场/组件_竞技场_战果')<BattleReport> {
    static override readonly __cname = 'LayerHeroRelicReport';

    override init(): void {
        const { com } = this;
        for (const name of ['list_left', 'list_right'] as const) com.tm(name).init(this, this.renderHero);
        com.tm('按钮_确定').setClick(this.onClickOk, this);
        com.tm('com_pub.btn_close').setClick(this.onClickOk, this);
        this.updateView();
    }

    private get result(): Result {
        return this.proxy.initParams.data as unknown as Result;
    }

    updateView(): void {
        const { com } = this;
        const { duplicateReport, star, chapter, heroes } = this.result;
        com.setSelectedPage('状态', star >= CLEARED ? '胜' : '败');
        com.tm('文本_分数左').text = String(star);
        com.tm('文本_分数右').text = String(PLACES - star);
        com.tm('文本_名字').text = DI.CacheMgr.getCmdRole()!.name;
        const { levelName } = DI.Ref.RefMgrduplicateSection.getRef('resId', chapter)!;
        com.tm('文本_敌方名字').text = levelName;
        com.tm('文本_排名').text = StringUtil.format(FW.G_W('第{0}关 获得{1}星'), chapter, star);
        [duplicateReport.percent, duplicateReport.enemyPercent].forEach((share, i) => {
            const num = (100 * share).toFixed(2);
            com.tm(`文本_剩余兵力${SIDES[i]!}`).setVar('num', num).flushVars();
            Object.assign(com.tm(`文本_进度条${SIDES[i]!}`), { max: 1, value: share });
            com.tm(`文本_进度条${SIDES[i]!}`).title = '';
        });
        com.tm('list_left').update([...heroes]);
        com.tm('list_right').update(relicEnemies(chapter));
    }

    private renderHero(_: number, item: LineUpRow, hero: LineUpHero | undefined): void {
        showPlace(item, hero, FW.G_W('无人上阵'));
    }

    onClickOk(): void {
        const { battleECS } = this.proxy.initParams;
        const { chapter } = this.result;
        if (battleECS.isValid) battleECS.closeBattle();
        DI.DIEvent.dispatchEvent(DIEventType.openHeroRelicStage, chapter);
        this.unload();
    }
}

export const HeroRelicReport = GameLayerProxy.of('HeroRelicReport', LayerHeroRelicReport);
