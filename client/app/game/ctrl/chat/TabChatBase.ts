/*
 * Draws the messages of one channel in a virtual list, and keeps the list at its end while the
 * player reads there. Subclasses supply the layout and the channel. `init` sets up the list and
 * listens for new messages, `enter` fills it and jumps to the end, and `addChatContent` later
 * refills it from `ModelChat`. Each row goes through `renderListItem`, which fills one of its two
 * sides.
 */
import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { escapeText } from '#platform/ui/text/markup';
import type { CmdChatContent } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { GameTab } from '#app/game/uiBase/GameTab';
import { TimeUtil } from '#app/utils/TimeUtil';

const [TEXT, EMOJI] = [24, 60];
/** So much of a line is left to the sender's head, and to the other side. */
const BESIDE = 216;
/** Who is so near to the end of a channel sees what comes next. */
const NEAR = 200;

type Side = Com<'ui://聊天/组件_聊天_左'>;

/** What is said in one channel. */
export abstract class TabChatBase<Params = void, Layout = any> extends GameTab<Params, Layout> {
    static override readonly __cname: string = 'TabChatBase';
    /**
     * A subclass passes its layout's address and gets this class typed for it. The result stays
     * abstract, so the subclass still has to name its `channel`.
     */
    static override of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => TabChatBase<P, A>> {
        return laidOut(this, layout);
    }
    protected abstract readonly channel: CmdEnumChatType;
    private _tlCmdChatContent: readonly CmdChatContent[] = [];

    private get list(): List {
        return (this.com as Com).tm('list');
    }

    override init(_params: Params): void {
        this.list.initVirtualList(this, this.renderListItem);
        DI.DIEvent.addEvent(DIEventType.addNewChat, this, this.addChatContent);
    }
    override enter(_params: Params): void {
        this.updateList();
        this.list.scrollBottom();
    }

    /**
     * With a height of 800 and a content of 3000 this holds from a `scrollY` above 2000, as 2000 +
     * 800 is just 2800. Content that fits into the list is near at once.
     */
    private get isNear(): boolean {
        const { list } = this;
        return list.scrollY + list.height > list.contentHeight - NEAR;
    }

    /** A phone's keyboard, or turning it, leaves less room for the end. */
    override onViewResize(): void {
        // Read before the resize, which would change the answer: at `scrollY` 2200 of 3000, a
        // height of 800 is near the end, but one of 500 reaches only 2700 and isn't.
        const { isNear } = this;
        super.onViewResize();
        this.list.refreshVirtualList();
        if (isNear) this.list.scrollBottom();
    }

    /** Whoever reads what was said before isn't torn away from it, unless he says something himself. */
    private addChatContent(): void {
        // `isNear` has to be read before `updateList` makes the content longer. At `scrollY` 2200
        // with a height of 800, the player is near the end of 3000, but no longer near that of
        // 3300.
        const { isNear, list } = this;
        const before = this._tlCmdChatContent.at(-1);
        this.updateList();
        const last = this._tlCmdChatContent.at(-1);
        // The event doesn't say here which channel it is for. Comparing the last message before
        // and after keeps an own message that already stood there from pulling the list down
        // again.
        if (isNear || (last !== before && last?.cmdChatRoleInfo?.id === DI.CacheMgr.getCmdRole()!.id)) {
            list.scrollBottom();
        }
    }

    private updateList(): void {
        this._tlCmdChatContent = DI.ModelMgr.ModelChat.getChats(this.channel);
        (this.com as Com).setSelectedPage('列表', this._tlCmdChatContent.length ? '有' : '无');
        this.list.update(this._tlCmdChatContent);
    }

    protected renderListItem(_: number, row: Com<'ui://聊天/组件_聊天_行'>, message: CmdChatContent): void {
        const isOwn = message.cmdChatRoleInfo?.id === DI.CacheMgr.getCmdRole()!.id;
        row.width = this.list.width;
        row.setSelectedPage('方向', isOwn ? '右' : '左');
        const side = row.tm(isOwn ? '组件_右' : '组件_左') as Side;
        this.drawSender(side, message);
        this.drawWords(side, message);
        // Comes last, because the side has its final height only after the sender and the words
        // are filled in.
        row.height = side.height;
    }

    /**
     * A message without a sender is the system's: it gets that name and no posts, and a tap on its
     * head does nothing.
     */
    private drawSender(side: Side, { cmdChatRoleInfo: sender, time }: CmdChatContent): void {
        side.setSelectedPage('消息类型', sender ? '玩家' : '系统');
        side.tm('文本_名字').text = sender?.name ?? FW.G_W('系统');
        side.tm('文本_时间').text = time ? TimeUtil.time2String2(time, true) : '';
        this.setOfficerList(side, sender?.officerId ?? []);
        const head = side.tm('com_item_player');
        // A sender without a force, or with force 0, is drawn as one of force 1.
        if (sender) head.updateByCmdX({ avatar: sender.avatar, force: sender.forceId || 1 });
        head.setClick(() => sender && this.onlickHeadItem(sender.id), this);
    }

    private setOfficerList(side: Side, posts: readonly number[]): void {
        const list = side.tm('列表_官职');
        list.initVirtualList(this, (_: number, item: Com<'ui://聊天/组件_聊天_官职'>, post: number) => {
            item.title = DI.Ref.RefMgrofficer.getRef('id', post)?.name ?? '';
        });
        list.update(posts, posts.length);
    }

    private drawWords(side: Side, message: CmdChatContent): void {
        const { ModelChat } = DI.ModelMgr;
        const { id, content, cmdEnumChatContentType, cmdChatRoleInfo } = message;
        // Only an id above 0 has its content parsed. An id of 0 shows the configured `systemAsk`
        // instead, and so does a missing one, which becomes NaN and fails the comparison.
        const said =
            Number(id) > 0
                ? ModelChat.parseContent2Str(content, cmdEnumChatContentType)
                : DI.Ref.RefMgrgameConfig.getRef('key', 'systemAsk').value;
        const isEmoji = ModelChat.checkIsEmoji(said);
        const words = side.tm('文本_内容');
        words.widest = this.list.width - BESIDE;
        words.fontSize = isEmoji ? EMOJI : TEXT;
        // A player's words are escaped, so that a typed `<b>` is read as three characters. Those
        // of the system keep their markup, because their links are part of it.
        words.text = isEmoji ? ModelChat.parseEmoji(said) : cmdChatRoleInfo ? escapeText(said) : said;
        // The row may have shown another message before. Its handler has to go, or a tap would
        // still answer with that message.
        words.removeOn('link');
        words.setOn('link', (link) => ModelChat.onClickChatLink(link, message), this);
    }

    private onlickHeadItem(roleId: number): void {
        DI.CtrlMgr.CtrlTip.showPlayerInfo(roleId);
    }
}
