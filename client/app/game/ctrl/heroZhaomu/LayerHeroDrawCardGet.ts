/*
 * Shows the goods of one draw as cards, in groups of up to ten. play resets the state and starts
 * the first group; timers then turn the cards one by one, and onEffectEnd goes on to the next
 * group or closes the show with the best find, the price of another draw and the new heroes.
 * Skipping swaps the timers for turning a whole group at once. All timers hang on toolSet, and
 * showingIndex tells which group they act on, so old timers must be removed before a new group
 * starts.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { CmdDrawcardTypeEnum } from '#app/generated/netProto/CmdInterface';
import { effectHeadType, roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestDrawcardBaseInfo } from '#app/generated/requestMsg/RequestDrawcardMsg';
import { GoodsType, goodsType, wholeOf } from '#app/ref/goodsRules';
import { heroesAmong } from '#app/game/ctrl/tip/LayerRewardGet';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { costShown } from './recruitCost';

type Card = Com<'ui://英雄招募_特效/组件_抽卡_牌'>;

export interface Drawn {
    type: CmdDrawcardTypeEnum;
    rewards: readonly CmdGoods[];
}

/** Cards that are played together. */
const GROUP = 10;
/**
 * Cards in one row; a larger group is shown in two.
 */
const LINE = 5;
/** Milliseconds between two cards: as they come, as they turn over, and before one that is worth waiting for. */
const COME = 50;
const TURN = 140;
const SUSPENSE = 450;
/**
 * The pause after a skipped group, so that its open cards can be seen before the next group
 * replaces them.
 */
const BETWEEN_GROUPS = 700;
/**
 * The card's light by quality, which is the index: 3 gives 紫, 4 gives 橙, 5 and 6 both give 红.
 * drawCard falls back to 无 for a quality outside the table.
 */
const LIGHTS = ['无', '无', '蓝', '紫', '橙', '红', '红'] as const;
/**
 * From this quality on, a card gets the longer wait and its own sound.
 */
const ORANGE = 4;
/**
 * Only these kinds of goods can be presented as the best find.
 */
const PEOPLE = new Set([GoodsType.hero, GoodsType.heroFragment]);

/** What a draw has brought: cards turn over one after the other, new heroes are presented, and the same draw can be had again. */
export class LayerHeroDrawCardGet extends GameLayer.of('ui://英雄招募_特效/组件_特效_抽卡_01')<Drawn> {
    static override readonly __cname = 'LayerHeroDrawCardGet';
    private type = CmdDrawcardTypeEnum.common;
    private rewards: readonly CmdGoods[] = [];
    private showRewardGroups: CmdGoods[][] = [];
    private showingIndex = 0;
    /**
     * Stays set for all remaining groups of a draw, so one tap skips the whole show; play clears
     * it for the next draw.
     */
    private isSkip = false;

    override isAsyncRes(): boolean {
        return false;
    }

    override init(drawn: Drawn): void {
        const { com } = this;
        com.tm('eff_show').setHeadType(effectHeadType.huode);
        // The list must know drawCard before play fills it.
        com.tm('list').init(this, this.drawCard);
        com.tm('按钮_跳过').setClick(this.skip, this);
        com.tm('按钮_空').setClick(this.skip, this);
        com.tm('按钮_再抽').setClick(this.requireDrawCard, this);
        com.tm('btn_close').setClick(this.unload, this);
        this.play(drawn);
    }

    /** The draw was repeated. */
    override refreshUI(drawn: Drawn): void {
        this.play(drawn);
    }

    // ---- the show

    private play({ type, rewards }: Drawn): void {
        this.type = type;
        this.rewards = rewards;
        this.isSkip = false;
        this.showRewardGroups = Array.from({ length: Math.ceil(rewards.length / GROUP) }, (_, i) =>
            rewards.slice(i * GROUP, (i + 1) * GROUP),
        );
        this.com.setSelectedPage('状态', '播放');
        this.showRewards(0);
    }

    /**
     * Starts one group; an index without a group does nothing. After a skip the cards are turned
     * at once, without the entrance.
     */
    showRewards(index: number): void {
        const group = this.showRewardGroups[index];
        if (!group) return;
        this.showingIndex = index;
        // Timers from the group before would otherwise turn cards of this one.
        this.toolSet.removeAllDelay();
        const list = this.com.tm('list');
        this.com.setSelectedPage('行数', group.length > LINE ? '2' : '1');
        list.update(group);
        if (this.isSkip) return this.turnAll();
        group.forEach((_, i) => this.toolSet.addDelay(i * COME, () => this.card(i).tmt('t1').play(), this));
        // The first card turns only when all have come in: ten cards take 10 × 50 + 140 = 640 ms,
        // or 1090 ms if the first is a precious one.
        this.turnFrom(0, group.length * COME + TURN);
    }

    private drawCard(_: number, card: Card, { id, number }: CmdGoods): void {
        // Each page is set in both cases, the plain one too, so nothing stays from what the card
        // showed before.
        card.setSelectedPage('面', '背');
        card.setSelectedPage('光', LIGHTS[DI.Ref.getRefQualityById(id)] ?? '无');
        card.setSelectedPage('新', heroesAmong([{ id, number }]).length ? '有' : '无');
        const front = card.tm('front');
        front.showTips = true;
        front.updateByRefId(id, number);
    }

    private card(index: number): Card {
        return this.com.tm('list').itemOf(index) as Card;
    }

    /** Turns a card over, and then those behind it. */
    private turnFrom(index: number, wait: number): void {
        const goods = this.showRewardGroups[this.showingIndex]![index];
        if (!goods) {
            this.toolSet.addDelay(wait, this.onEffectEnd, this);
            return;
        }
        const isPrecious = DI.Ref.getRefQualityById(goods.id) >= ORANGE;
        this.toolSet.addDelay(
            wait + (isPrecious ? SUSPENSE : 0),
            () => {
                this.turn(index);
                FW.playSound(isPrecious ? 'hero' : 'dianji2');
                this.turnFrom(index + 1, TURN);
            },
            this,
        );
    }

    private turn(index: number): void {
        const card = this.card(index);
        card.setSelectedPage('面', '正');
        card.tmt('t0').play();
    }

    /**
     * Opens the whole group at once and takes over the chain's duty to call onEffectEnd; without
     * that timer the show would stop here.
     */
    private turnAll(): void {
        this.showRewardGroups[this.showingIndex]!.forEach((_, i) => this.turn(i));
        this.toolSet.addDelay(
            this.showingIndex + 1 < this.showRewardGroups.length ? BETWEEN_GROUPS : TURN,
            this.onEffectEnd,
            this,
        );
    }

    private skip(): void {
        // A second tap would start the pause afresh, and a tap after the end would run the end
        // again and present the new heroes twice.
        if (this.isSkip || this.com.getSelectedPage('状态') === '结束') return;
        this.isSkip = true;
        // Stops the chain of turnFrom, which would otherwise go on beside turnAll and end the
        // group a second time.
        this.toolSet.removeAllDelay();
        this.turnAll();
    }

    /** All cards of the group lie open. */
    onEffectEnd(): void {
        // The end page, the best find and the new heroes wait for the last group, and then cover
        // the rewards of all groups.
        if (this.showingIndex + 1 < this.showRewardGroups.length) return this.showRewards(this.showingIndex + 1);
        this.com.setSelectedPage('状态', '结束');
        this.showBest();
        void this.updateConsumeEnough();
        const heroes = heroesAmong(this.rewards);
        if (heroes.length) DI.CtrlMgr.CtrlDormancy.getNewHero(heroes);
    }

    /** Whoever has come himself, else the rarest, or of whom there is most. */
    private showBest(): void {
        const { com } = this;
        const isPerson = ({ id }: CmdGoods): boolean => PEOPLE.has(goodsType(id));
        const isWhole = (goods: CmdGoods): number => heroesAmong([goods]).length;
        const quality = ({ id }: CmdGoods): number => DI.Ref.getRefQualityById(id);
        // Each comparison counts only if the ones before it are equal. A whole hero of quality 3
        // thus beats fragments of quality 5, and of two fragments with the same quality the larger
        // number wins.
        const [best] = this.rewards
            .filter(isPerson)
            .toSorted(
                (a, b) => isWhole(b) - isWhole(a) || quality(b) - quality(a) || Number(b.number) - Number(a.number),
            );
        // A draw may bring neither heroes nor fragments; the place for the best find is then
        // switched off.
        com.setSelectedPage('最佳', best ? '有' : '无');
        if (!best) return;
        const { id, number } = best;
        // The picture shows what wholeOf makes of the id, while the text below keeps the name and
        // number of the goods that were drawn.
        com.tm('best').updateByRefId(wholeOf(id, DI.Ref));
        com.tm('text_best').text = `${DI.Ref.getRefNameById(id)} ×${number}`;
        com.tm('text_best').color = DI.Ref.RefMgrresheroquality.getRef('quality', quality(best))!.color;
        com.tmt('best').play();
    }

    // ---- once more

    requireDrawCard(): void {
        // The recruiting layer listens to this event and does the drawing. It gets this layer's
        // proxy so that a notice about missing tickets opens above the cards.
        DI.DIEvent.dispatchEvent(DIEventType.drawCardAgain, { type: this.type, proxy: this.proxy });
    }

    /**
     * Only a way that is priced in power asks the server for today's count. The button starts
     * enabled and stays so if no answer comes or no limit is set. With a limit of 10, nine draws
     * leave it enabled and the tenth disables it.
     */
    async updateConsumeEnough(): Promise<void> {
        const { type } = this;
        const button = this.com.tm('按钮_再抽');
        button.enabled = true;
        // Assigning runs the button's own setters, so the cost appears at once.
        Object.assign(button, costShown(type));
        const { priceType } = DI.Ref.RefMgrdrawcard.getRef('id', type)!;
        if (priceType !== roleProperty.power) return;
        const base = (await this.ask(RequestDrawcardBaseInfo))?.cmdDrawcardBase.find(
            ({ cmdDrawcardTypeEnum }) => cmdDrawcardTypeEnum === type,
        );
        if (base?.limitTimes) button.enabled = base.todayDrawNum < base.limitTimes;
    }
}

export const ProxyLayerHeroDrawCardGet = GameLayerProxy.of('ProxyLayerHeroDrawCardGet', LayerHeroDrawCardGet);
