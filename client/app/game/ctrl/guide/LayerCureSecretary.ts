/*
 * Draws how far the cure has come and what the next dose costs, and sends a request when the
 * treatment button is tapped. The number of doses is taken from ModelChapterTask and the costs
 * from the rows of cureAida, and one method turns both into the view. It runs on opening, on item
 * changes and after a request that succeeded, so the count is read anew and not raised here.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { RequestGuideCureSecretary } from '#app/generated/requestMsg/RequestGuideMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** What she says before each dose, and after the last one. */
const WORDS = [
    '“今天第一项，是打针。”',
    '“第二项，还是打针。”',
    '“手稳了。没签的文件，都递进来。”',
    '“护士说我话变多了。我一直话多。”',
    '“胃口回来了。下次的面，加辣。”',
    '“坐着办公，效率减半。够用了。”',
    '“心跳七十二，比墙上的钟准。”',
    '“今天走了十步，记在考勤里。”',
    '“窗帘别拉，我在数墙外的火堆。”',
    '“三十九度五。门别开，谁来都别开。”',
    '“值班表给我。老蔡那一行，别划。”',
    '“三十七度三，预约照旧。”',
    '“门可以开了，我有会要开。”',
];

/** The secretary lies ill in the research institute: dose after dose brings her back. */
export class LayerCureSecretary extends GameLayer.of('ui://新手引导/组件_救治女秘书') {
    static override readonly __cname = 'LayerCureSecretary';
    /** Doses that she has had. */
    cureTimes = 0;

    override init(): void {
        this.com.tm('icon_hero').url = ResourceMgr.handlePath('英雄_secretary.png');
        this.com.tm('按钮_治疗').setClick(this.cure, this);
        this.com.tm('按钮_关闭').setClick(this.unload, this);
        // The price is drawn along with the count, so a change of the items has to redraw the view
        // even when no dose was given.
        DI.CacheMgr.setEventChange('CmdItem', this, this.updateView);
        this.updateView();
    }

    guide_setGuide(): void {
        // It points at the other way out.
        this.com.tm('com_pub_layer.btn_close').visible = false;
    }

    private updateView(): void {
        const { com } = this;
        const all = DI.Ref.RefMgrcureAida.getRefAll();
        this.cureTimes = DI.ModelMgr.ModelChapterTask.cureTimes;
        // Rows are looked up by the number of the coming dose: after 3 doses this is the row with
        // id 4, while the words come from index 3, the fourth line. Past the end of WORDS the last
        // line stays.
        const next = DI.Ref.RefMgrcureAida.getRef('id', this.cureTimes + 1);
        com.tm('text_words').text = FW.G_W(WORDS[this.cureTimes] ?? WORDS.at(-1)!);
        com.tm('text_pro').setVar('cur', this.cureTimes).setVar('max', all.length).flushVars();
        com.tm('组件_进度条').max = all.length;
        com.tm('组件_进度条').value = this.cureTimes;
        com.setSelectedPage('状态', next ? '治疗中' : '痊愈');
        // Without a further row she is cured: words, progress and page are set by now, and there
        // is no price to show.
        if (!next) return;
        const { resId, number } = next.consume;
        com.tm('com_item').updateByRefId(resId);
        com.tm('text_cost').text = DI.CtrlMgr.CtrlCommon.getCostStr(resId, number);
    }

    private async cure(): Promise<void> {
        if (await this.ask(RequestGuideCureSecretary)) this.updateView();
    }
}

export const CureSecretary = GameLayerProxy.of('CureSecretary', LayerCureSecretary);
