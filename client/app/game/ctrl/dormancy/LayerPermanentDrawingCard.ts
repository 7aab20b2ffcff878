/*
 * Runs a screen that draws from one fixed row of `drawcard`. A click goes to draw, which settles
 * how to pay, then to reqDrawCard, which sends the request, and on to showEff, which plays the
 * wall of portraits and hands the goods to the reward windows. endShow then puts the screen back.
 * One flag spans everything from the request to endShow, so a second draw cannot start during the
 * animation. The ticket and cost display is filled apart from this, at opening and whenever
 * CmdItem changes.
 */
import { FW } from '#framework/FW';
import { ResourceMgr } from '#engine/ResourceMgr';
import { ToolSet } from '#framework/base/ToolSet';
import type { Com } from '#platform/ui/Com';
import type { CmdGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestDrawcardAction } from '#app/generated/requestMsg/RequestDrawcardMsg';
import { costShown, recruitCost, sureInWords } from '#app/game/ctrl/heroZhaomu/recruitCost';
import { heroesAmong } from '#app/game/ctrl/tip/LayerRewardGet';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { HeadWall } from './HeadWall';

/** The row of `drawcard` that is drawn here. */
const ROW = 2;
/** Of the best whom it may bring. */
const SHOWN = 3;
/**
 * How long the wall stays up once the windows for new heroes have been asked for; a draw without
 * heroes waits 0.
 */
const AFTER_HEROES = 500;

/** Ten at once, from a wall of portraits. */
export class LayerPermanentDrawingCard extends GameLayer.of('ui://休眠仓抽卡/组件_永久抽卡') {
    static override readonly __cname = 'LayerPermanentDrawingCard';
    /**
     * Shared with the wall and used for the closing delay, so destroying it in release ends the
     * timers of both.
     */
    private readonly timers = new ToolSet();
    private wall!: HeadWall;
    /**
     * Set just before the request; cleared when no reply comes, or else by endShow.
     */
    private isDrawing = false;

    override init(): void {
        const { com } = this;
        com.tm('boom').visible = false;
        this.wall = new HeadWall(com.tm('eff'), this.timers);
        com.tm('text_sure').text = sureInWords(ROW);
        const { heroList } = DI.Ref.RefMgrdrawcard.getRef('id', ROW)!;
        // Takes the last three ids of the list: out of five heroes, those at index 2, 3 and 4 go
        // to star_0, star_1 and star_2. A shorter list fills fewer places.
        for (const [place, heroId] of heroList.slice(-SHOWN).entries()) {
            this.drawStar(com.tm(`star_${place as 0 | 1 | 2}`), heroId);
        }
        com.tm('组件_底部.按钮_十连').setClick(() => this.draw(), this);
        DI.CacheMgr.setEventChange('CmdItem', this, this.updateView);
        this.updateView();
    }

    private drawStar(star: Com<'ui://休眠仓抽卡/组件_永久抽卡_英雄'>, heroId: number): void {
        const { name, quality, image, tanlentDesc } = DI.Ref.RefMgrhero.getRef('resId', heroId)!;
        star.tm('hero').url = ResourceMgr.handlePath(image);
        star.tm('text_name').text = name;
        star.tm('text_name').color = DI.Ref.RefMgrresheroquality.getRef('quality', quality)!.color;
        // A hero without talent texts gets an empty line instead of undefined.
        star.tm('text_talent').text = tanlentDesc[0] ?? '';
        star.setClick(() => DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId }), this);
    }

    override release(): void {
        this.timers.destroy();
    }

    updateView(): void {
        // Read anew on each call, since the number of tickets held changes with every draw paid by
        // them.
        const { ticketId, held } = recruitCost(ROW);
        const bottom = this.com.tm('组件_底部');
        bottom.tm('item').updateByRefId(ticketId);
        bottom.tm('text_name').text = DI.Ref.getRefNameById(ticketId);
        bottom.tm('text_num').setVar('have', held).flushVars();
        Object.assign(bottom.tm('com_cost'), costShown(ROW));
    }

    /** With the ticket, or else for diamonds, which the player is asked for. */
    private draw(): void {
        const { ModelRole } = DI.ModelMgr;
        const { isEnough, row } = recruitCost(ROW);
        // The request goes out at once when recruitCost reports enough, or when the row's price is
        // not in diamonds. Only a diamond price goes through the two steps below.
        if (isEnough || row.priceType !== roleProperty.diamond) return void this.reqDrawCard(ROW);
        if (!ModelRole.isPropertyOKById(row.priceValue, row.priceType, true)) return;
        // The draw is requested in the callback only, so nothing is sent unless spendDiamonds
        // calls it.
        ModelRole.spendDiamonds(FW.G_W('招募英雄'), row.priceValue, () => void this.reqDrawCard(ROW));
    }

    async reqDrawCard(id: number): Promise<void> {
        if (this.isDrawing) return;
        this.isDrawing = true;
        const reply = await this.ask(RequestDrawcardAction, { id });
        if (reply) this.showEff(reply.cmdGoods);
        else this.isDrawing = false;
    }

    showEff(goods: readonly CmdGoods[]): void {
        const heroes = heroesAmong(goods);
        this.com.setSelectedPage('动画显示', '是');
        // The goods are shown only when the wall calls back, so the result is not given away while
        // the portraits are still moving.
        this.wall.play(() => {
            DI.CtrlMgr.CtrlTip.showRewardGet10Card(goods);
            if (heroes.length) DI.CtrlMgr.CtrlDormancy.getNewHero(heroes);
            // Even a draw without heroes ends through the timer set, so release can still cancel
            // endShow.
            this.timers.addDelay(heroes.length ? AFTER_HEROES : 0, this.endShow, this);
        });
    }

    private endShow(): void {
        this.wall.stop();
        this.com.setSelectedPage('动画显示', '否');
        this.isDrawing = false;
    }
}

export const PermanentDrawingCard = GameLayerProxy.of('PermanentDrawingCard', LayerPermanentDrawingCard);
