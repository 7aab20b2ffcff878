/*
 * Two dialogs carry an awakening from offer to result. The first shows one hero record drawn both
 * ways, the lines of what is gained and the price, and sends the request when the button is
 * tapped. Once a reply comes it loads the second with the same kind of parameters and closes
 * itself; the second presents the hero and the power he won. Both draw their lines of text through
 * showLines.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import { RequestHeroEvolute } from '#app/generated/requestMsg/RequestHeroMsg';
import { GoodsType } from '#app/ref/goodsRules';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { fitMoment, type Moment, showMoment } from '#app/game/uiBase/showMoment';
import { showPrice } from '../priceInWords';

export interface HeroAwakeInfoParams {
    /** What the awakening brings, a line each. */
    info: readonly string[];
    heroId: number;
    /** His power now. */
    power: string;
}

/** What an awakening brings a hero, and the awakening itself. */
export class LayerHeroAwakeInfo extends GameLayer.of('ui://英雄新/组件_英雄_觉醒弹框')<HeroAwakeInfoParams> {
    static override readonly __cname = 'LayerHeroAwakeInfo';
    private params!: HeroAwakeInfoParams;

    override init(params: HeroAwakeInfoParams): void {
        const { com } = this;
        const { info, heroId, power } = params;
        // updateView and awaken read the hero and his lines from here later, so this is set before
        // either can run.
        this.params = params;
        const hero = DI.CacheMgr.getCmdHero(heroId)!;
        // The same record fills both cards; only the flag differs, false for the state before
        // awakening and true for the one after.
        com.tm('组件_卡牌1').updateByCmdHeroEvo(hero, false);
        com.tm('组件_卡牌2').updateByCmdHeroEvo(hero, true);
        com.tm('text_power').text = power;
        showLines(com.tm('list'), info, this);
        com.tm('按钮_觉醒').setClick(() => void this.awaken(), this);
        com.tm('按钮_获取').setClick(() => {
            DI.CtrlMgr.CtrlHero.awakeItemGetWay.load({ heroId, showUseBtn: false });
        }, this);
        // The price is drawn once directly below, and again whenever the followed records call for
        // it.
        followRecords(this, ['CmdAwake'], this.updateView);
        this.updateView();
        com.toCenter();
    }

    private updateView(): void {
        // The price is one piece of the awakening item that belongs to this very hero; its id is
        // derived from his.
        const price = { resId: heroPartId(this.params.heroId, GoodsType.heroAwake, DI.Ref), number: 1 };
        const isEnough = DI.ModelMgr.ModelRole.isItemOKByRef(price);
        this.com.setSelectedPage('道具', isEnough ? '足够' : '不足');
        showPrice(this, this.com.tm('list_consume'), [price]);
    }

    private async awaken(): Promise<void> {
        const { heroId, info } = this.params;
        const reply = await this.ask(RequestHeroEvolute, { heroId });
        if (!reply) return;
        // The power passed on here is the reply's infactPower, which the next dialog prints as a
        // gain. A reply without it becomes an empty string, and that text then stays blank.
        DI.CtrlMgr.CtrlHero.heroAwake.load({ info, heroId, power: reply.infactPower ?? '' });
        this.unload();
    }
}

export const HeroAwakeInfo = GameLayerProxy.of('HeroAwakeInfo', LayerHeroAwakeInfo);

/** A hero has awakened: he himself, what he has won, and by how much he is stronger. */
export class LayerHeroAwake extends GameLayer.of('ui://英雄新/组件_英雄_觉醒成功')<HeroAwakeInfoParams> {
    static override readonly __cname = 'LayerHeroAwake';
    private moment!: Moment;

    override init({ info, heroId, power }: HeroAwakeInfoParams): void {
        const { com } = this;
        com.tm('按钮_空').setClick(this.unload, this);
        // Kept in a field because a change of the view's size has to fit the same moment again.
        this.moment = { key: 'awakening', name: DI.Ref.getRefNameById(heroId), heroId };
        showMoment(com.tm('com_moment'), this.moment);
        // With a power of 350 the text ends in +350; with an empty one it is cleared, so no lone
        // plus sign appears.
        com.tm('text_power').text = power ? `${FW.G_W('战力')}+${power}` : '';
        showLines(com.tm('list'), info, this);
    }

    override onViewResize(): void {
        super.onViewResize();
        fitMoment(this.com.tm('com_moment'), this.moment);
    }
}

export const HeroAwake = GameLayerProxy.of('HeroAwake', LayerHeroAwake);

/**
 * The row drawer is set before the lines are handed over, since update has the rows drawn with it.
 */
function showLines(list: List, lines: readonly string[], view: LayerHeroAwakeInfo | LayerHeroAwake): void {
    list.init(view, (_: number, row: Com<'ui://英雄新/组件_英雄_觉醒_行'>, line: string) => {
        row.tm('title').text = line;
    });
    list.update(lines, lines.length);
}
