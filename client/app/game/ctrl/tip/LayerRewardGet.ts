import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { Obj } from '#platform/ui/Obj';
import type { CmdGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { GoodsType } from '#app/ref/goodsRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { fitMoment, type Moment, showMoment } from '#app/game/uiBase/showMoment';

/** Some answers wrap each of their goods. */
type Reward = CmdGoods | { CmdGoods: CmdGoods };

export interface RewardParams {
    tlCmdGoods: readonly Reward[];
    /** The headline. */
    effectHeadType?: effectHeadType;
    /** They belong to something that happens once, or rarely. */
    moment?: Moment;
    /** Nothing flies into the bag when a page is turned. */
    isNoEffect?: boolean;
    /** They were drawn: whoever drew them presents new heroes in his own way. */
    isCard?: boolean;
    /** When they were to be shown. */
    asked?: number;
    /** What there would have been without luck: more than this is marked. */
    normal?: readonly CmdGoods[];
}

const goodsOf = (reward: Reward): CmdGoods => ('CmdGoods' in reward ? reward.CmdGoods : reward);

/** The ids of the whole heroes: they are presented when the pop-up has closed. */
export function heroesAmong(rewards: readonly Reward[]): number[] {
    const ids = rewards.map((reward) => goodsOf(reward).id);
    return ids.filter((id) => DI.Ref.getGoodsType(id) === GoodsType.hero);
}

/** Two lines. */
const MAX_NUM = 10;
const REVEAL = 100;
/** From the headline to the bag. */
const CONTENT = 800;

/** Shows the player what he has got, one piece after another, page by page. A tap beside the goods goes on. */
export class LayerRewardGet extends GameLayer.of('ui://公用1/组件_通用_恭喜获得')<RewardParams> {
    static override readonly __cname = 'LayerRewardGet';
    private params!: RewardParams;
    private _rewards: CmdGoods[] = [];
    /** What is on the page. */
    private _effects: CmdGoods[] = [];

    override init(params: RewardParams): void {
        this.params = params;
        this._rewards = params.tlCmdGoods.map(goodsOf);
        const { moment } = params;
        this.com.setSelectedPage('时刻', moment ? '是' : '否');
        if (moment) showMoment(this.com.tm('com_moment'), moment);
        else {
            this.com.tm('eff_show').setHeadType(params.effectHeadType ?? effectHeadType.huode);
            DI.CtrlMgr.CtrlAudio.tell('reward', params.asked);
        }
        this.list.initVirtualList(this, this.renderListItem);
        // The bag into which they fly when a page is turned.
        this.com.tm('endPos').visible = !params.isNoEffect && this._rewards.length > MAX_NUM;
        this.getCloseBtn().setClick(this.nextGetReward, this);
        this.com.tmt('t0').play();
        this.com.tmt('t1').play(undefined, -1);
        this.showPage();
    }

    /** Where the goods stand. */
    private get list(): List {
        return this.com.tm(this.params.moment ? 'com_moment.list' : 'list');
    }

    protected override get needsHeight(): number {
        return CONTENT;
    }

    /** It opens often. */
    override isRemoveRes(): boolean {
        return false;
    }

    getCloseBtn(): Obj {
        return this.com.tm('按钮_空');
    }

    nextGetReward(): void {
        if (!this._rewards.length) {
            this.unload();
            this.presentHeroes();
            return;
        }
        if (!this.params.isNoEffect) this.showAllEffect();
        this.showPage();
    }

    private showPage(): void {
        this._effects = this._rewards.splice(0, MAX_NUM);
        this.com.setSelectedPage('最后一页', this._rewards.length ? '否' : '是');
        this.list.update(this._effects, MAX_NUM);
        this.centre();
        void this.playEffect();
    }

    /** Few goods stand in the middle of their place. */
    private centre(): void {
        const { com, list, params } = this;
        const below = com.tm(params.moment ? 'com_moment.text_words' : 'endPos');
        list.x = below.x + (below.width - Math.min(list.width, list.contentWidth)) / 2;
    }
    override onViewResize(): void {
        super.onViewResize();
        this.centre();
        const { moment } = this.params;
        if (moment) fitMoment(this.com.tm('com_moment'), moment);
    }

    private renderListItem(
        _: number,
        item: Com<'ui://公用1/组件_通用_恭喜获得_物品'>,
        { id, number, evolute }: CmdGoods,
    ): void {
        const usual = this.params.normal?.find((one) => one.id === id)?.number;
        const goods = item.tm('goods');
        goods.showTips = true;
        const isMore = usual !== undefined && Number(number) > Number(usual);
        goods.updateByRefId(id, number, undefined, isMore, !!evolute);
        item.visible = false;
    }

    /** Until all are there, taps do nothing. */
    private async playEffect(): Promise<void> {
        const { list } = this;
        this.com.touchable = false;
        for (const index of this._effects.keys()) {
            const item = list.itemOf(index)!;
            item.visible = true;
            await FW.Task.delay(REVEAL);
            if (!this.isValid) return;
            item.tmt('t0').play();
        }
        this.com.touchable = true;
    }

    private presentHeroes(): void {
        const heroes = this.params.isCard ? [] : heroesAmong(this.params.tlCmdGoods);
        if (heroes.length) DI.CtrlMgr.CtrlDormancy.getNewHero(heroes);
    }

    /** The goods of the page fly into the bag. */
    private showAllEffect(): void {
        const { com, list } = this;
        const end = com.tm('endPos');
        this._effects.forEach(({ id, number }, index) => {
            const item = list.itemOf(index)!;
            const [x, y] = [list.x + item.x, list.y + item.y];
            DI.CtrlMgr.CtrlTip.playFlyShopGoodItem(x, y, end.x, end.y, id, number, com);
        });
    }
}

export const ProxyRewardGet = GameLayerProxy.of('ProxyRewardGet', LayerRewardGet);
