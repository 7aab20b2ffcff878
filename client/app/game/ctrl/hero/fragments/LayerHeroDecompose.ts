/*
 * Lets the player take hero fragments apart in bulk. The tab, the skill filter and the cached
 * records decide which fragments are listed; the selection and the locks are kept as lists of ids
 * beside them. askServer has to bring the locks before updateView draws anything. Ticking a row
 * refreshes that row and the reward preview, while locking, filtering and taking apart redraw the
 * whole view. The skill filter is chosen in another layer, which hands its choice back through a
 * callback.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdFragment } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestHeroDecompose,
    RequestHeroDecomposeLock,
    RequestHeroDecomposeLockList,
} from '#app/generated/requestMsg/RequestHeroMsg';
import { GoodsType, goodsType, wholeOf } from '#app/ref/goodsRules';
import { decomposed } from '#app/game/model/hero/refundRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { ownSkillsOf } from './LayerHeroDecomposeSkillSort';

type Item = Com<'ui://英雄/组件_分解_碎片'>;
interface Quality {
    name: string;
    qua: number;
}

/**
 * The order here is the order of the tabs. A qua of 0 is falsy and switches the quality filter
 * off.
 */
const QUALITIES: readonly Quality[] = [
    { name: '全部', qua: 0 },
    { name: '黑金', qua: 6 },
    { name: '传奇', qua: 5 },
    { name: '史诗', qua: 4 },
    { name: '稀有', qua: 3 },
    { name: '知名', qua: 2 },
    { name: '普通', qua: 1 },
];
/** The most of a kind that are taken apart at once. */
const TEN = 10;

export class ProxyHeroDecompose extends GameLayerProxy {
    static override readonly __cname = 'ProxyHeroDecompose';
    /**
     * The body runs only when called, so it can name the layer class although that is declared
     * further down.
     */
    getUIClass() {
        return LayerHeroDecompose;
    }
}

/** Fragments of heroes by quality: the player selects some, locks others, and sees what those selected would give. */
export class LayerHeroDecompose extends GameLayer.of('ui://英雄/组件_分解') {
    static override readonly __cname = 'LayerHeroDecompose';
    private qualities: readonly Quality[] = [];
    /**
     * A position in qualities, not a quality: position 1 is qua 6 while black gold has its tab,
     * otherwise qua 5.
     */
    private _selectTabIndex = 0;
    private _tlSelectId: number[] = [];
    private _tlLockId: readonly number[] = [];
    /** Nothing is drawn before it is known what is locked. */
    private isLockKnown = false;
    /** Only heroes with one of these skills. */
    private _tlNeedId: readonly number[] = [];

    override init(): void {
        const { com } = this;
        // Must come before any drawing, since the fragments getter looks up the chosen tab in this
        // list.
        this.initTabData();
        com.tm('list_tab').init(this, this.drawTab, (index: number) => {
            this._selectTabIndex = index;
            this.updateView();
        });
        // A virtual list reuses its rows, so setFragmentItem sets every state of a row anew, both
        // on and off.
        com.tm('list').initVirtualList(this, (_: number, item: Item, fragment: CmdFragment) =>
            this.setFragmentItem(item, fragment),
        );
        com.tm('按钮_分解一次').setClick(() => void this.reqDecompose(1), this);
        com.tm('按钮_分解十次').setClick(() => void this.reqDecompose(TEN), this);
        com.tm('按钮_筛选').setClick(this.openFilter, this);
        followRecords(this, ['CmdFragment'], this.updateView);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestHeroDecomposeLockList, {}, how);
        if (!reply) return false;
        // The server's list replaces the local one as a whole; only then may the view be drawn.
        this._tlLockId = reply.tlFragmentId;
        this.isLockKnown = true;
        this.updateView();
        return true;
    }

    /** Black gold has its tab once the first of them has been on stage. */
    initTabData(): void {
        const hasBlackGold = DI.ModelMgr.ModelActivity.getTlBlackGoldHeroId().length > 0;
        this.qualities = QUALITIES.filter(({ qua }) => qua !== 6 || hasBlackGold);
    }

    /**
     * Filtered and sorted anew at each access. Kinds with none left are dropped, then those
     * outside the tab or the skill filter. Higher quality comes first, then the larger number,
     * then the smaller id: 3 and 8 pieces of quality 5 and 1 piece of quality 6 are listed as the
     * 1, the 8, the 3.
     */
    private get fragments(): CmdFragment[] {
        const { qua } = this.qualities[this._selectTabIndex]!;
        const quality = ({ resId }: CmdFragment): number => DI.Ref.getRefQualityById(resId);
        return DI.CacheMgr.getTlCmdFragment()
            .filter((one) => one.number > 0 && goodsType(one.resId) === GoodsType.heroFragment)
            .filter((one) => !qua || quality(one) === qua)
            .filter(({ resId }) => this.isLookedFor(wholeOf(resId, DI.Ref)))
            .toSorted((a, b) => quality(b) - quality(a) || b.number - a.number || a.resId - b.resId);
    }
    private isLookedFor(heroId: number): boolean {
        // An empty filter lets every hero through; otherwise one matching skill is enough. With 7
        // and 9 looked for, a hero who has only 9 is shown.
        const { _tlNeedId } = this;
        return !_tlNeedId.length || ownSkillsOf(heroId).some((skillId) => _tlNeedId.includes(skillId));
    }

    private updateView(): void {
        // The getter is read once, so the empty page and the list rest on the same result.
        const { com, fragments } = this;
        if (!this.isLockKnown) return;
        // Those that are used up can't be chosen any more.
        this._tlSelectId = this._tlSelectId.filter((resId) => DI.CacheMgr.getCmdFragment(resId)?.number);
        com.setSelectedPage('空', fragments.length ? '否' : '是');
        com.tm('list_tab').update(this.qualities);
        com.tm('list').update(fragments);
        this.updateRewardList();
    }

    private drawTab(index: number, item: Com<'ui://英雄/按钮_分解_品质'>, { name }: Quality): void {
        item.title = FW.G_W(name);
        item.setSelectedPage('选中', index === this._selectTabIndex ? '是' : '否');
    }

    setFragmentItem(item: Item, fragment: CmdFragment): void {
        const { resId } = fragment;
        const isLocked = this._tlLockId.includes(resId);
        item.tm('com_item').updateByRefId(resId, fragment.number);
        item.setSelectedPage('锁', isLocked ? '是' : '否');
        // Two controls with different tasks: 按钮_锁定 ticks or unticks the row and cannot be touched
        // while the fragments are locked, whereas n0 switches the lock itself.
        item.tm('按钮_勾选').selected = this._tlSelectId.includes(resId);
        item.tm('按钮_锁定').touchable = !isLocked;
        item.tm('按钮_锁定').setClick(() => this.onCheck(resId, item, fragment), this);
        item.tm('n0').setClick(() => void this.onClickLock(resId), this);
    }

    /** Selects fragments, or leaves them out again. */
    onCheck(resId: number, item: Item, fragment: CmdFragment): void {
        // If removing the id shortens the list, it was selected and is now out; otherwise it is
        // appended. Tapping 5 turns 3, 5 into 3, and tapping 8 turns 3, 5 into 3, 5, 8.
        const others = this._tlSelectId.filter((id) => id !== resId);
        this._tlSelectId = others.length < this._tlSelectId.length ? others : [...others, resId];
        this.setFragmentItem(item, fragment);
        this.updateRewardList();
    }

    /** What is locked is no longer selected. */
    private async onClickLock(fragmentId: number): Promise<void> {
        // The wish is fixed before the request, so the local list ends up matching what was asked
        // for.
        const lock = !this._tlLockId.includes(fragmentId);
        const reply = await this.ask(RequestHeroDecomposeLock, { fragmentId, lock });
        if (!reply) return;
        // Removing the id first keeps it from standing in the list twice.
        const others = this._tlLockId.filter((id) => id !== fragmentId);
        this._tlLockId = lock ? [...others, fragmentId] : others;
        this._tlSelectId = this._tlSelectId.filter((id) => id !== fragmentId);
        this.updateView();
    }

    /** What ten of each selected kind give, or as many as there are. */
    private updateRewardList(): void {
        const { com, _tlSelectId } = this;
        // Holdings of 30 and 4 count as 10 and 4; a kind whose record is gone counts as 0.
        const taken = _tlSelectId.map((resId) => ({
            resId,
            number: Math.min(DI.CacheMgr.getCmdFragment(resId)?.number ?? 0, TEN),
        }));
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list_reward'), decomposed(taken, DI.Ref));
        com.setSelectedPage('选中', taken.length ? '有' : '无');
        com.tm('text_select').text = StringUtil.format(FW.G_W('已选{0}种'), _tlSelectId.length);
    }

    resetTlSelectId(): void {
        this._tlSelectId = [];
    }

    async reqDecompose(number: number): Promise<void> {
        // Locked ids are left out here once more, so the request carries none that this screen
        // knows to be locked. If nothing remains, the player gets a tip and no request is sent.
        const tlFragmentId = this._tlSelectId.filter((id) => !this._tlLockId.includes(id));
        if (!tlFragmentId.length) return DI.showTip(FW.G_W('未选中碎片'));
        // The number applies to each kind: 10 with two kinds selected asks for up to ten of both.
        const reply = await this.ask(RequestHeroDecompose, { tlFragmentId, number });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // Cleared before the redraw so that the ticks vanish with it. Without a reply the
        // selection stays for another try.
        this.resetTlSelectId();
        this.updateView();
    }

    private openFilter(): void {
        DI.CtrlMgr.CtrlHero.heroDecomposeSkillSort.load({
            chosen: this._tlNeedId,
            // Called when the filter closes, by which time this layer may be gone; the choice is
            // then stored but nothing is drawn.
            apply: (skillIds) => {
                this._tlNeedId = skillIds;
                if (!this.com.destroyed) this.updateView();
            },
        });
    }

    /** The fragments that are missed least, for the tutorial. */
    guide_findCheapest(): Com | undefined {
        // The list runs from best to least, so the search starts at its end: lowest quality, then
        // fewest pieces, with locked kinds passed over.
        const free = this.fragments.findLast(({ resId }) => !this._tlLockId.includes(resId));
        return free && this.guide_findDecompose(free.resId);
    }
    /** The entry of some fragments, for the tutorial. */
    guide_findDecompose(resId: number): Com | undefined {
        // The position holds for the drawn list too, as both come from the same getter. Fragments
        // hidden by the tab or the filter are not found.
        const index = this.fragments.findIndex((one) => one.resId === resId);
        if (index < 0) return undefined;
        const list = this.com.tm('list');
        // A virtual list has components only for rows near the visible part, so the row is
        // scrolled into view before it is asked for.
        list.scrollToView(index);
        return list.itemOf(index);
    }
}
