/*
 * Shows one mail inside a component that its owner provides, be it beside the list or in a panel.
 * The method show fills in the title, the goods and the button but hands the text back, because
 * the two owners put it in different places. Taking the goods redraws the mailbox, if it is there,
 * and then tells the owner through whenTaken, if given.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdMailView } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import { awakenedName } from '#app/game/uiBase/awakenedName';
import { hasGift, type MailContent, readContent } from '#app/game/model/mail/mailRules';

/** The colour of awakened heroes' names. */
const AWAKENED = 5;

/** An open mail: its title, and what lies in it, to be taken. */
export class Letter {
    constructor(
        private readonly view: object,
        private readonly com: Com<'ui://邮件/组件_邮件_打开'>,
        private readonly whenTaken?: () => void,
    ) {
        com.tm('list_goods').initVirtualList(view, this.drawGoods);
    }

    /** Gives its words. */
    show(mail: CmdMailView): string {
        const { com } = this;
        const { text, goods } = readContent(mail.content);
        com.tm('lb_title').text = mail.title;
        // Three states: a gift still to be taken, a reward already taken, and a mail without any.
        com.setSelectedPage('c_type', hasGift(mail) ? '未领取' : mail.hasReward ? '已领取' : '纯邮件');
        com.tm('list_goods').update(goods);
        com.tm('btn_get').setClick(() => void this.take(mail), this.view);
        return text;
    }

    private async take({ id }: CmdMailView): Promise<void> {
        const goods = await DI.ModelMgr.ModelMail.take(id);
        // Without goods nothing follows: no reward window, no redrawing and no whenTaken.
        if (!goods) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(goods);
        DI.CtrlMgr.CtrlMail.mail.ui?.refreshUI();
        this.whenTaken?.();
    }

    private readonly drawGoods = (
        _: number,
        widget: ViewGoods,
        { resId, number, evolute }: MailContent['goods'][number],
    ): void => {
        widget.showTips = true;
        widget.updateByRefId(resId, number, undefined, undefined, evolute === 1);
        if (evolute !== 1) return;
        const { name } = DI.Ref.RefMgrhero.getRef('resId', resId)!;
        const { color } = DI.Ref.RefMgrresheroquality.getRef('quality', AWAKENED)!;
        widget.setName(awakenedName(name), color);
    };
}
