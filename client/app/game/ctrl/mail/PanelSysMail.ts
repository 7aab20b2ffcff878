import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import type { CmdMailView } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestMailTakeReward } from '#app/generated/requestMsg/RequestMailMsg';
import { hasGift, type MailContent, readContent } from '#app/game/model/mail/mailRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

/** The colour of awakened heroes' names. */
const AWAKENED = 5;

/** One mail: its words, and what lies in it. */
export class PanelSysMail extends GamePanel.of('ui://邮件/组件_邮件展示')<CmdMailView> {
    static override readonly __cname = 'PanelSysMail';

    override init(mail: CmdMailView): void {
        const { com } = this;
        const { text, goods } = readContent(mail.content);
        com.tm('lb_title').text = mail.title;
        com.tm('lb_content').text = text;
        com.setSelectedPage('c_type', hasGift(mail) ? '未领取' : mail.hasReward ? '已领取' : '纯邮件');
        com.tm('list_goods').initVirtualList(this, this.renderListItem);
        com.tm('list_goods').update(goods);
        com.tm('btn_ok').setClick(this.unload, this);
        com.tm('btn_get').setClick(() => this.take(mail), this);
        com.toCenter();
    }

    private async take({ id }: CmdMailView): Promise<void> {
        const reply = await this.ask(RequestMailTakeReward, { id });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        await DI.ModelMgr.ModelMail.getAllSysMailInfos();
        DI.CtrlMgr.CtrlMail.mail.ui?.refreshUI();
        this.unload();
    }

    private renderListItem(
        _: number,
        widget: ViewGoods,
        { resId, number, evolute }: MailContent['goods'][number],
    ): void {
        widget.showTips = true;
        widget.updateByRefId(resId, number, undefined, undefined, evolute === 1);
        if (evolute === 1) {
            const { name } = DI.Ref.RefMgrhero.getRef('resId', resId)!;
            const { color } = DI.Ref.RefMgrresheroquality.getRef('quality', AWAKENED)!;
            widget.setName(StringUtil.format(FW.G_W('觉醒·{0}'), name), color);
        }
    }
}

export const SysMail = GamePanelProxy.of('SysMail', PanelSysMail);
