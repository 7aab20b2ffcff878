/*
 * Lets the player choose heroes for one ring and sends them to challenge for it. The ring is drawn
 * first from the opening parameter, then again from pushed changes and from the reply of
 * askServer, each time through showRing. The chosen resIds are kept in the order of the taps;
 * choose replaces that array and redraws the rows in sight. A challenge that gets a reply unloads
 * the screen before any battle is shown.
 */
import { FW } from '#framework/FW';
import type { CtrlBattle } from '#battle/CtrlBattle';
import { NetSocket } from '#framework/net/NetSocket';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CmdArenaSelfInfo, CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestArenaActivity, RequestChallenge } from '#app/generated/requestMsg/RequestArenaMsg';
import { type CandidateRow, showCandidate } from '#app/game/ctrl/lineUp/showLineUp';
import type { ViewHeroItemSmall } from '#app/game/fguiExtend/heroes/ViewHeroItemSmall';
import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { bonusOf } from './bonusOf';

/** Who shall fight for a ring. They fight in the order in which they are chosen. */
export class LayerArenaSelectHero extends GameLayer.of('ui://擂台/组件_擂台_选将')<CmdArenaSelfInfo> {
    static override readonly __cname = 'LayerArenaSelectHero';
    private selected: readonly number[] = [];

    override init(ring: CmdArenaSelfInfo): void {
        const { com } = this;
        com.tm('list_owner').init(this, this.renderOwnerItem);
        com.tm('list').initVirtualList(this, this.renderListItem, (_index, _item, hero: CmdHero) => this.choose(hero));
        // The heroes are sorted once, here. Later choices only redraw the rows, so no hero moves
        // under the player's finger.
        com.tm('list').update(inLineUpOrder(DI.CacheMgr.getTlCmdHero(), []));
        // Nothing is spent on a fight that can't be shown.
        com.tm('按钮_确定').setClick(() => void DI.CtrlMgr.getCtrlBattle((ctrl) => void this.onClickSure(ctrl)), this);
        NetSocket.msgEventProxy.addListener('CmdArenaChangeBroMsg', this, ({ cmdArenaSelfInfo }) => {
            // The message may tell of another ring, which must not replace the one shown here.
            if (cmdArenaSelfInfo.arenaId === ring.arenaId) this.showRing(cmdArenaSelfInfo);
        });
        this.showRing(ring);
        this.updateSelected();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestArenaActivity, {}, how);
        // initParams is the ring as it was when the screen opened, so only its id is used. A reply
        // that lacks this ring still counts as success and leaves the display as it is.
        const ring = reply?.tlCmdArenaSelfInfo.find(({ arenaId }) => arenaId === this.proxy.initParams.arenaId);
        if (ring) this.showRing(ring);
        return !!reply;
    }

    /** Somebody else may take it while the player chooses. */
    private showRing(ring: CmdArenaSelfInfo): void {
        const { com } = this;
        const { arenaName, cmdArenaOwnerInfo: owner, electricity } = ring;
        com.tm('com_pub_layer').title = arenaName;
        com.setSelectedPage('擂主', owner ? '有' : '无');
        com.tm('文本_擂主').text = owner ? StringUtil.format(FW.G_W('擂主：{0}'), owner.name) : FW.G_W('台上没有人');
        // An empty ring gets an empty list, which clears the heroes of a former owner.
        com.tm('list_owner').update(owner?.tlHeroIds ?? []);
        com.tm('文本_加成').setVar('num', bonusOf(ring)).flushVars();
        com.tm('文本_奖池数量').setVar('num', electricity).flushVars();
    }

    private renderOwnerItem(_: number, item: ViewHeroItemSmall, heroId: number): void {
        item.updateByRefId(heroId);
    }

    private renderListItem(_: number, item: CandidateRow, hero: CmdHero): void {
        // The place in the fighting order counts from 0; a hero who isn't chosen has -1.
        const place = this.selected.indexOf(hero.resId);
        showCandidate(item, hero, place, place >= 0);
    }

    /**
     * The largest number of heroes for one challenge, read from the table once when the layer is
     * built.
     */
    private readonly most = DI.Ref.RefMgrarenaConfig.getRef('key', 'battleMax').value;

    private updateSelected(): void {
        this.com.tm('文本_已选').setVar('num', this.selected.length).setVar('max', this.most).flushVars();
        this.com.tm('list').updateShowItem();
    }

    private choose({ resId }: CmdHero): void {
        const { selected } = this;
        // A second tap takes the hero out and the later ones move up: from [7, 3, 9] a tap on 3
        // leaves [7, 9], and another tap puts 3 at the end. Taking out is tested first, so it also
        // works with a full line-up.
        if (selected.includes(resId)) this.selected = selected.filter((id) => id !== resId);
        else if (selected.length < this.most) this.selected = [...selected, resId];
        else return DI.showTip(FW.G_W('阵容已满，先换下一位'));
        this.updateSelected();
    }

    /** A ring where nobody stands is taken without a fight. */
    private async onClickSure(battle: CtrlBattle): Promise<void> {
        if (!this.selected.length) return DI.showTip(FW.G_W('上阵英雄不能为空'));
        const { arenaId } = this.proxy.initParams;
        const reply = await this.ask(RequestChallenge, { arenaId, tlHeroIds: [...this.selected] });
        // Without a reply the screen stays open and keeps the choice, so the player can confirm
        // again.
        if (!reply) return;
        this.unload();
        if (!reply.tlCmdBattleWrap.length) return DI.showTip(FW.G_W('擂台归你了'));
        battle.showBattle(enumBattleType.arena, reply.tlCmdBattleWrap);
    }
}

export const ArenaSelectHero = GameLayerProxy.of('ArenaSelectHero', LayerArenaSelectHero);
