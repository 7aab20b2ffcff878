/*
 * A window with two menus, one for letters and notices and one for the war, and a single page
 * shown at a time. The field type names that page and steers the rest: askServer selects the page,
 * redraws the menus, gets the page's data and draws it, and a tap on a menu entry sets type and
 * asks again. Mails are kept in ModelMail and drawn from there by refreshUI, while the other pages
 * are drawn as soon as their data is at hand. In a wide window the open mail lies beside the list;
 * otherwise it comes up as a panel.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdMailView } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import {
    RequestForceMailBattleInfo,
    RequestForceProduceOrderInfo,
    RequestScoutForce,
} from '#app/generated/requestMsg/RequestForceMsg';
import { RequestMailDelete, RequestMailTakeRewardAll } from '#app/generated/requestMsg/RequestMailMsg';
import { hasGift } from '#app/game/model/mail/mailRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { BattleReports } from './BattleReports';
import { Letter } from './Letter';
import { SysMail } from './PanelSysMail';
import { guardNews, orderNews, scoutNews, type WarNews } from './warNews';

/** The pages of the window, in the order of "c_showType". */
export enum MailShowType {
    /**
     * The numbers matter twice: they are given to "c_showType" as its index, and askServer takes
     * everything from battle upwards for a war page, so a page that is not about the war needs a
     * smaller number.
     */
    system = 1,
    notice = 2,
    service = 3,
    battle = 4,
    scouts = 5,
    orders = 6,
    guards = 7,
}

interface Entry {
    type: MailShowType;
    title: string;
    /**
     * Without one, the entry's badge is switched off and nothing listens for it.
     */
    redDot?: RedDotType;
}

/** Letters and notices, and news of the war. */
export const ENTRIES: readonly Entry[] = [
    { type: MailShowType.system, title: '系统信息', redDot: RedDotType.RDMail },
    { type: MailShowType.notice, title: '公告' },
    { type: MailShowType.service, title: '客服' },
];
export const WAR_ENTRIES: readonly Entry[] = [
    { type: MailShowType.battle, title: '战斗报告', redDot: RedDotType.RDMailBattle },
    { type: MailShowType.scouts, title: '斥候情报', redDot: RedDotType.RDScoutForceInfo },
    { type: MailShowType.orders, title: '国令状态' },
    { type: MailShowType.guards, title: '护国军', redDot: RedDotType.RDForceGuard },
];
/**
 * The three pages that share one kind of row and one renderer. Battles are not among them, because
 * BattleReports draws those.
 */
const NEWS_PAGES = {
    [MailShowType.scouts]: '组件_斥候情报',
    [MailShowType.orders]: '组件_国令状态',
    [MailShowType.guards]: '组件_护国军',
} as const;

/** A row of the list shows so much of a mail. */
const SUMMARY = 25;

type EntryButton = Com<'ui://邮件/按钮_入口'>;

/** Everything that is written to the player, page by page. */
export class LayerMail extends GameLayer.of('ui://邮件/组件_邮件系统')<{ type?: MailShowType } | void> {
    static override readonly __cname = 'LayerMail';
    private type = MailShowType.system;
    private reports!: BattleReports;
    /** The mail beside the others, in a wide window. */
    private letter!: Letter;
    /**
     * 0 stands for no mail; showOpen puts it back to 0 when the list is empty.
     */
    private openId = 0;

    override init(params: { type?: MailShowType } | void): void {
        const { com } = this;
        this.type = params?.type ?? MailShowType.system;
        for (const list of ['list_enter1', 'list_enter2'] as const) {
            com.tm(list).initVirtualList(this, this.renderEntry, this.onClickEntry);
        }
        this.reports = new BattleReports(this, com.tm('g_battles'));
        for (const name of Object.values(NEWS_PAGES)) {
            com.tm(`${name}.list`).initVirtualList(this, this.renderNews, this.onClickNews);
        }
        com.tm('g_infos.list_infos').initVirtualList(this, this.renderListMsgItem, this.onClickMail);
        com.tm('g_infos.com_letter.list_text').initVirtualList(this, this.drawWords);
        this.letter = new Letter(this, com.tm('g_infos.com_letter'));
        com.tm('g_infos.btn_del').setClick(this.deleteRead, this);
        com.tm('g_infos.btn_getAll').setClick(this.takeAll, this);
        com.tm('g_notice.list').initVirtualList(this, this.renderNotice);
        for (const { redDot } of [...ENTRIES, ...WAR_ENTRIES]) {
            // Compared with undefined, so that a RedDotType with the value 0 would still be
            // listened to.
            if (redDot !== undefined) DI.CtrlMgr.CtrlRedDot.listen(this, redDot, () => this.updateEntries());
        }
        DI.DIEvent.addEvent(DIEventType.newMail, this, this.refreshUI);
        DI.Net.addEvent('CmdNewScoutInfoBroMsg', this, () => {
            if (this.type === MailShowType.battle) void this.askAnew('quietly');
        });
    }

    /**
     * Draws the page named by type and tells whether that worked. The menus are redrawn before the
     * first await, so the new entry is marked while the answer is still on its way. Notices and
     * war pages branch off early; what remains is the page of mails.
     */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        this.com.setSelectedIndex('c_showType', this.type);
        this.updateEntries();
        if (this.type === MailShowType.notice) return this.askNotices();
        if (this.type >= MailShowType.battle) return this.askForWar(how);
        const isThere = await DI.ModelMgr.ModelMail.getAllSysMailInfos(how);
        if (isThere) this.refreshUI();
        return isThere;
    }

    /** Draws the mails as the model has them. */
    override refreshUI(): void {
        const { mails } = DI.ModelMgr.ModelMail;
        const page = this.com.tm('g_infos');
        page.setSelectedPage('列表', mails.length ? '有' : '无');
        // The open mail is settled before the rows are drawn, because renderListMsgItem compares
        // each mail with openId. If the open one is no longer in the list, the first takes its
        // place.
        if (this.isSideways) this.showOpen(mails.find(({ id }) => id === this.openId) ?? mails[0]);
        page.tm('list_infos').update(DI.ModelMgr.ModelMail.mails);
    }

    /** The window may have become wide. */
    override onViewResize(): void {
        super.onViewResize();
        if (this.type === MailShowType.system) this.refreshUI();
    }

    // ---- pages

    private updateEntries(): void {
        const hasService = DI.SDKMgr.getSDK().hasServer;
        const [entries, warEntries] = [this.com.tm('list_enter1'), this.com.tm('list_enter2')];
        this.com.setSelectedPage('客服', hasService ? '有' : '无');
        // With customer service there are three entries in the first menu, without it two, and the
        // gap grows from 4 to 22.
        entries.lineGap = warEntries.lineGap = hasService ? 4 : 22;
        entries.update(ENTRIES.filter(({ type }) => type !== MailShowType.service || hasService));
        warEntries.update(WAR_ENTRIES);
    }

    private renderEntry(_: number, button: EntryButton, { type, title, redDot }: Entry): void {
        button.title = FW.G_W(title);
        button.icon = `ui://邮件/入口_${title}`;
        button.setSelectedPage('选中', type === this.type ? '是' : '否');
        if (redDot === undefined) button.setSelectedPage('红点', '无');
        else DI.CtrlMgr.CtrlCommon.setCompRedDot(button, redDot);
    }

    private onClickEntry(_: number, _button: EntryButton, { type }: Entry): void {
        // The SDK is called instead of a page being selected, and type stays as it was, so the
        // page on view remains marked.
        if (type === MailShowType.service) return DI.SDKMgr.showServer();
        if (type === this.type) return;
        this.type = type;
        void this.askAnew();
    }

    // ---- mails

    renderListMsgItem(_: number, row: Com<'ui://邮件/组件_邮件_行'>, mail: CmdMailView): void {
        const { title, content, state, sendTime } = mail;
        const text = DI.ModelMgr.ModelChat.parseJsonContent(content);
        // Only the first line goes into the row: of a mail with the lines '第一行' and '第二行' the row
        // gets '第一行', which is then cut by SUMMARY.
        const [line = ''] = text.split('\n');
        row.tm('lb_title.lb_title').text = title;
        row.tm('lb_content.lb_content').text = StringUtil.cutString2(line, SUMMARY, true);
        // The sendTime of a mail counts seconds and the date needs milliseconds, so 1700000000
        // becomes 1700000000000. The times in battle reports and scout news are passed on
        // unmultiplied.
        row.tm('lb_date').text = TimeUtil.time2String2(1000 * sendTime, true);
        row.tm('btn_go').visible = false;
        row.setSelectedIndex('已读', state);
        // A mail that has been read keeps its mark as long as its gift is not taken.
        row.tm('g_check').visible = !state || hasGift(mail);
        row.tm('img_gift').visible = hasGift(mail);
        row.setSelectedPage('选中', this.isSideways && mail.id === this.openId ? '是' : '否');
    }

    private onClickMail(_: number, _row: Com, mail: CmdMailView): void {
        this.openId = mail.id;
        DI.ModelMgr.ModelMail.read(mail);
        // In a wide window this also shows the mail, as openId has just been set; in a narrow one
        // it only redraws the list, and the panel follows.
        this.refreshUI();
        if (!this.isSideways) this.proxy.addPanel(SysMail, mail);
    }

    /** Beside the others. Whoever sees it has read it. */
    private showOpen(mail: CmdMailView | undefined): void {
        this.openId = mail?.id ?? 0;
        if (!mail) return;
        DI.ModelMgr.ModelMail.read(mail);
        // The words are one single row of a virtual list, drawn by drawWords, while show itself
        // fills in the title and the goods.
        this.com.tm('g_infos.com_letter.list_text').update([this.letter.show(mail)]);
    }

    private drawWords(_: number, row: Com<'ui://邮件/组件_邮件_正文'>, words: string): void {
        row.title = words;
    }

    private async deleteRead(): Promise<void> {
        const reply = await this.ask(RequestMailDelete);
        if (!reply) return;
        // An empty list of ids in the reply is taken as nothing deleted, so the mails need not be
        // fetched again.
        if (!reply.id.length) DI.showTip(FW.G_W('没有可以删除的邮件'));
        else void this.askAnew();
    }

    private async takeAll(): Promise<void> {
        const reply = await this.ask(RequestMailTakeRewardAll);
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        void this.askAnew();
    }

    // ---- the war

    private async askForWar(how?: 'quietly'): Promise<boolean> {
        // A request without a reply leaves the page as it was drawn before and gives false. The
        // last case sends no request here: its news is built from what the client already holds.
        switch (this.type) {
            case MailShowType.battle: {
                const reply = await this.ask(RequestForceMailBattleInfo, {}, how);
                if (reply) this.reports.update(reply.tlCmdForceMailBattle);
                return !!reply;
            }
            case MailShowType.scouts: {
                const reply = await this.ask(RequestScoutForce, {}, how);
                if (reply) this.showNews('组件_斥候情报', scoutNews(reply.tlCmdScoutInfo));
                return !!reply;
            }
            case MailShowType.orders: {
                const reply = await this.ask(RequestForceProduceOrderInfo, {}, how);
                if (reply) this.showNews('组件_国令状态', orderNews(reply));
                return !!reply;
            }
            default:
                this.showNews('组件_护国军', guardNews());
                DI.ModelMgr.ModelMail.seeLosses();
                return true;
        }
    }

    private showNews(name: (typeof NEWS_PAGES)[keyof typeof NEWS_PAGES], news: readonly WarNews[]): void {
        this.com.tm(name).setSelectedPage('列表', news.length ? '有' : '无');
        this.com.tm(`${name}.list`).update(news);
    }

    private renderNews(_: number, row: Com<'ui://邮件/组件_军情_行'>, news: WarNews): void {
        row.tm('组件_阵营图标').updateByRefId(news.force);
        row.tm('text_title').text = news.title;
        row.tm('text_content').text = news.text;
        row.tm('text_time').text = news.time;
        row.setSelectedPage('状态', news.isBad ? '警报' : '普通');
    }

    private onClickNews(_: number, _row: Com, { cityId }: WarNews): void {
        // 0 marks news about all cities, so there is no place to go to.
        if (cityId) DI.ModelMgr.ModelChat.onClickCityLink(cityId);
    }

    // ---- notices

    private async askNotices(): Promise<boolean> {
        const { ModelPublicData } = DI.ModelMgr;
        const base = ModelPublicData.getNoticeUrl();
        // Without an address the page is drawn as empty, which counts as success; a missing reply
        // gives false instead.
        const reply = base ? await ModelPublicData.getLoginNotice(base) : { noticeList: [] };
        // The window may have been closed during the wait, and its components must not be touched
        // then.
        if (!reply || this.destroyed) return false;
        const page = this.com.tm('g_notice');
        page.setSelectedPage('列表', reply.noticeList.length ? '有' : '无');
        page.tm('list').update(reply.noticeList);
        return true;
    }

    private renderNotice(
        _: number,
        row: Com<'ui://邮件/组件_公告_行'>,
        { title, content }: { title: string; content: string },
    ): void {
        row.tm('text_title').text = title;
        row.tm('text_content').text = content;
    }
}

export const Mail = GameLayerProxy.of('Mail', LayerMail);
