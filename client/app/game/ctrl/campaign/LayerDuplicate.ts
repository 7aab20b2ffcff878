/*
 * Lists the rows of the table `campaign` by their order and draws each with the live state of its
 * entry in campaignModes. The rows are set once when the screen opens. After that a timer each
 * second, red dot events and the answer about the day's tries just redraw the list items, and each
 * drawing reads the modes anew. A tap checks isOpen again before it enters. The proxy at the end
 * hands the tutorial one of the items.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { stretchRow } from '#app/game/uiBase/stretchRow';
import { TimeUtil } from '#app/utils/TimeUtil';
import { campaignModes } from './campaignModes';
import { DuplicateKey } from './DuplicateKey';

type Row = RefRows['campaign'];

/** Of one way in. */
const [WIDTH, HEIGHT] = [702, 176];

/** All ways to fight others: what is open, and where something waits. */
export class LayerDuplicate extends GameLayer.of('ui://征战/组件_征战') {
    static override readonly __cname = 'LayerDuplicate';
    private rows: readonly Row[] = [];

    override init(): void {
        this.com.tm('list_enter').initVirtualList(this, this.renderListItem, this.onClickItem);
        // Nothing here listens for a mode that opens or for the countdown, so the drawing each
        // second is what keeps both up to date.
        this.toolSet.addTimer(1000, this.updateBtnState, this);
        for (const kind of [RedDotType.RDCorpseAll, RedDotType.RDPveAll, RedDotType.RDDuplicateArena]) {
            DI.CtrlMgr.CtrlRedDot.eventProxy.addListener(kind, this, this.updateBtnState);
        }
        this.updateList();
    }

    /** The tries of the day. Without them the ways in are open all the same. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        await DI.ModelMgr.ModelDuplicate.cmdCorpseInvasionHomeReqMsg(how);
        // The screen may have closed during the wait, so the list is touched only if the screen is
        // still valid.
        if (this.isValid) this.updateBtnState();
        return true;
    }

    private updateList(): void {
        // toSorted makes a new array, so the table's own rows keep their order.
        this.rows = DI.Ref.RefMgrcampaign.getRefAll().toSorted((a, b) => a.order - b.order);
        this.com.tm('list_enter').update(this.rows);
    }

    updateBtnState(): void {
        this.com.tm('list_enter').updateShowItem();
    }

    checkIsOpen(key: Row['key']): boolean {
        return campaignModes[key].isOpen();
    }

    checkIsRed(key: Row['key']): boolean {
        const mode = campaignModes[key];
        // A closed mode shows no red dot, even if its badge is lit.
        return mode.isOpen() && DI.ModelMgr.ModelRedDot.isLit(mode.badge);
    }

    private renderListItem(
        _: number,
        item: Com<'ui://征战/组件_征战_入口'>,
        { key, name, imgUrl, wideImgUrl }: Row,
    ): void {
        const list = this.com.tm('list_enter');
        // The full width needs both a wide picture and a screen that lies sideways. The choice of
        // picture further down uses the same flag, so width and picture fit each other.
        const isAlone = !!wideImgUrl && this.isSideways;
        item.width = isAlone ? list.width : WIDTH;
        stretchRow(list, item, HEIGHT);
        const mode = campaignModes[key];
        const isOpen = this.checkIsOpen(key);
        // False for a closed mode, undefined for one that doesn't count tries, and an empty string
        // while the tries are unknown. All three count as no tries below.
        const tries = isOpen && mode.tries?.();
        const isRunning = !!mode.isRunning?.();
        const closesAt = mode.closesAt?.();
        item.setSelectedPage('开启', isOpen ? '是' : '否');
        // The first that applies wins: running, then a closing time, then tries. A mode that is
        // running shows no countdown even if closesAt gives a time, and a closing time of 0 counts
        // as none.
        item.setSelectedPage('第二行', isRunning ? '进行中' : closesAt ? '倒计时' : tries ? '次数' : '无');
        item.setSelectedPage('特效', isOpen && isRunning ? '有' : '无');
        if (closesAt) {
            // Both times are in milliseconds: a difference of 90500 becomes 90 whole seconds.
            const seconds = Math.floor((closesAt - TimeUtil.now()) / 1000);
            item.tm('文本_倒计时').setVar('time', TimeUtil.timeSec2HMSStr4(seconds, true)).flushVars();
        }
        item.setSelectedPage('红点', this.checkIsRed(key) ? '有' : '无');
        item.tm('文本_开启提示').text = mode.hint;
        item.tm('文本_次数').text = tries || '';
        item.tm('文本_看点').text = mode.stake;
        item.tm('文本_名字').text = name;
        item.tm('icon_bg').url = ResourceMgr.handlePath(isAlone ? wideImgUrl : imgUrl);
        const enemy = mode.enemy?.();
        // Items of a virtual list serve different rows in turn, so a mode without an enemy has to
        // empty the picture that another row may have left.
        item.tm('img_enemy.img_enemy').url = enemy ? ResourceMgr.handlePath(enemy) : '';
    }

    private onClickItem(_: number, _item: Com, { key }: Row): void {
        const mode = campaignModes[key];
        // Asked again at the tap, because the mode may have opened or closed since the item was
        // drawn.
        if (mode.isOpen()) mode.enter();
        else DI.showTip(mode.hint);
    }

    /** The way into the compete ranking. */
    guide_getArenaCom(): Com | undefined {
        // The search runs over the sorted rows, the same array the list was given, so the index
        // found is also the index in the list.
        return this.com.tm('list_enter').itemOf(this.rows.findIndex(({ key }) => key === DuplicateKey.KEY_JINGJICHANG));
    }
}

/** For the tutorial, it shows the way into the compete ranking. */
export class Duplicate extends GameLayerProxy {
    static override readonly __cname = 'Duplicate';
    getUIClass() {
        return LayerDuplicate;
    }

    guide_getArenaCom(): Com | null {
        // A missing screen and a missing item both come out as null.
        return this.ui?.guide_getArenaCom() ?? null;
    }
}
