import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { BattleReport } from '#battle/battleParams';
import { DI } from '#app/controller/DI';
import { type LineUpHero, type LineUpRow, showPlace } from '#app/game/ctrl/lineUp/showLineUp';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { ChallengeResult } from './challengeParams';

const SIDES = ['左', '右'] as const;

/** How a challenge went: bouts won, soldiers left, and the place that it brought. Lies over the replay, and ends it. */
export class LayerDuplicateArenaBattleRecord extends GameLayer.of('ui://竞技场/组件_竞技场_战果')<BattleReport> {
    static override readonly __cname = 'LayerDuplicateArenaBattleRecord';

    override init(): void {
        const { com } = this;
        for (const name of ['list_left', 'list_right'] as const) com.tm(name).init(this, this.renderHero);
        com.tm('按钮_确定').setClick(this.onClickOk, this);
        com.tm('com_pub.btn_close').setClick(this.onClickOk, this);
        this.updateView();
    }

    updateView(): void {
        const { com } = this;
        const result = this.proxy.initParams.data as unknown as ChallengeResult;
        const { percent, enemyPercent, tlCmdWinState, upRanking } = result.competeBattleInfo;
        const won = tlCmdWinState.filter(({ status }) => status).length;
        const lost = tlCmdWinState.length - won;
        com.setSelectedPage('状态', won === lost ? '平' : won > lost ? '胜' : '败');
        com.tm('文本_分数左').text = String(won);
        com.tm('文本_分数右').text = String(lost);
        com.tm('文本_名字').text = DI.CacheMgr.getCmdRole()!.name;
        com.tm('文本_敌方名字').text = result.rivalName;
        com.tm('文本_排名').text = upRanking
            ? StringUtil.format(FW.G_W('排名上升{0}名，现在第{1}名'), upRanking, result.enemyRankIng)
            : FW.G_W('排名不变');
        [percent, enemyPercent].forEach((share, i) => {
            const num = (100 * share).toFixed(2);
            com.tm(`文本_剩余兵力${SIDES[i]!}`).setVar('num', num).flushVars();
            Object.assign(com.tm(`文本_进度条${SIDES[i]!}`), { max: 1, value: share });
            com.tm(`文本_进度条${SIDES[i]!}`).title = '';
        });
        com.tm('list_left').update(result.heroes);
        com.tm('list_right').update(result.enemies);
    }

    private renderHero(_: number, item: LineUpRow, hero: LineUpHero): void {
        showPlace(item, hero);
    }

    onClickOk(): void {
        const { battleECS } = this.proxy.initParams;
        if (battleECS.isValid) battleECS.closeBattle();
        this.unload();
    }
}

export const DuplicateArenaBattleRecord = GameLayerProxy.of(
    'DuplicateArenaBattleRecord',
    LayerDuplicateArenaBattleRecord,
);
