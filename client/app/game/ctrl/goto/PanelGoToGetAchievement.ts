/*
 * Lists two ways to win combat merit, each with a button that jumps to its feature through
 * CtrlGoto. The rows are constant; only the hours in the text come from the game's configuration.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface Way {
    name: string;
    /** May name the hours of double merit. */
    desc: string;
    key: RefRows['goto']['key'];
}

/**
 * Name and description are translated when a row is drawn, not here.
 */
const WAYS: readonly Way[] = [
    { name: '攻打城池', desc: '击败的兵力越多，战功越多。{0}点到{1}点翻倍。', key: 'cityWar' },
    { name: '视察城池', desc: '阵营拿下一座城池后，每个人都能去领一份。', key: 'minQing' },
];

/** Tells where combat merit is won, and leads there. */
export class PanelGoToGetAchievement extends GameLayer.of('ui://提示/组件_获取战功') {
    static override readonly __cname = 'PanelGoToGetAchievement';

    override init(): void {
        this.com.tm('list').init(this, this.renderWay);
        this.com.tm('list').update(WAYS, WAYS.length);
        this.com.toCenter();
    }

    private renderWay(_: number, row: Com<'ui://提示/组件_获取战功_途径'>, { name, desc, key }: Way): void {
        const hours = DI.Ref.RefMgrgameConfig.getRef('key', 'double_combat_merit_open').value;
        row.tm('文本_名字').text = FW.G_W(name);
        // Hours of 12 and 14 would turn {0}点到{1}点 into 12点到14点. A description without placeholders
        // goes through the same call and takes up no hours.
        row.tm('文本_说明').text = StringUtil.format(FW.G_W(desc), ...hours);
        row.tm('btn_goto').setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction(key), this);
    }
}

export const GoToGetAchievement = GameLayerProxy.of('GoToGetAchievement', PanelGoToGetAchievement);
