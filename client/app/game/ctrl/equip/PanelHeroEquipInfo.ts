/*
 * Lists the player's pieces for one place of a hero, shows one of them in detail, and sends the
 * request to put it on or take it off. Only the id of the chosen piece is kept; the record is
 * looked up whenever it is needed. A tap on a row, a followed change of the records and a return
 * to the top all end in the same full redraw, which first makes sure that something valid is
 * selected. Strengthening and star rises are handed over to the equipment controller.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import type { CmdEquip } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestHeroEquipDown, RequestHeroEquipUp } from '#app/generated/requestMsg/RequestHeroMsg';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { showEquipLines } from './drawEquip';
import { equipName, wearerName } from './equipInWords';
import { drawEquipItem } from './LayerEquip';

export interface SlotParams {
    heroId: number;
    /** The place, from 1. */
    type: number;
    /** What the hero wears there. */
    commonId?: number;
}

export class HeroEquipInfo extends GamePanelProxy<SlotParams> {
    static override readonly __cname = 'HeroEquipInfo';
    getUIClass() {
        return PanelHeroEquipInfo;
    }

    /**
     * Gives null while the proxy has no panel, so a guide can ask at any time.
     */
    guide_btn_oper(): Obj | null {
        return this.ui?.guide_btn_oper() ?? null;
    }
}

/** The player's equipment for one place of a hero: to put on, to take off, or to make better. */
export class PanelHeroEquipInfo extends GamePanel.of('ui://英雄新/组件_英雄_装备信息')<SlotParams> {
    static override readonly __cname = 'PanelHeroEquipInfo';
    private heroId = 0;
    private type = 0;
    private selected = 0;

    /**
     * A place where nothing is worn arrives without commonId. The 0 then finds no piece, and the
     * first redraw selects the head of the list instead.
     */
    override init({ heroId, type, commonId = 0 }: SlotParams): void {
        const { com } = this;
        this.heroId = heroId;
        this.type = type;
        this.selected = commonId;
        com.tm('list').initVirtualList(this, this.renderListItem, (_index, _row, one: CmdEquip) => this.choose(one));
        com.tm('btn_oper').setClick(this.onBtnOperClick, this);
        com.tm('btn_strengthen').setClick(() => this.openEquipOpt('strengthen'), this);
        com.tm('btn_starUp').setClick(() => this.openEquipOpt('starUp'), this);
        followRecords(this, ['CmdEquip'], this.updateView);
        this.updateView();
        com.toCenter();
    }

    override becomeTop(): void {
        this.updateView();
    }

    guide_btn_oper(): Obj {
        return this.com.tm('btn_oper');
    }

    /**
     * Looked up by id at each read, so the panel holds no record of its own that could go stale
     * after a change.
     */
    private get equip(): CmdEquip | undefined {
        return DI.CacheMgr.getCmdEquip(this.selected);
    }

    private choose({ commonId }: CmdEquip): void {
        this.selected = commonId;
        this.updateView();
    }

    private updateView(): void {
        const quality = ({ resId }: CmdEquip): number => DI.Ref.RefMgrequip.getRef('resId', resId)!.suitQuality;
        const mine = ({ heroId }: CmdEquip): number => Number(heroId === this.heroId);
        // What this hero wears comes first (1 before 0), then the higher suitQuality, then the
        // higher star. So a worn piece of suitQuality 2 stands before an unworn one of 5.
        // `toSorted` makes a new array and leaves the model's own in its order.
        const equips = DI.ModelMgr.ModelHero.getTlEquipByPartType(this.type).toSorted(
            (a, b) => mine(b) - mine(a) || quality(b) - quality(a) || b.quality - a.quality,
        );
        // Must come before the list is updated, because the rows compare themselves with
        // `selected`. With no pieces at all it becomes 0, and the details show their unselected
        // page.
        if (!this.equip) this.selected = equips[0]?.commonId ?? 0;
        this.com.tm('list').update(equips);
        this.updateViewInfo();
    }

    private renderListItem(_: number, item: Com<'ui://装备/组件_装备_项'>, equip: CmdEquip): void {
        drawEquipItem(item, equip);
        item.setSelectedPage('选中', equip.commonId === this.selected ? '是' : '否');
    }

    private updateViewInfo(): void {
        const { com, equip } = this;
        com.setSelectedPage('锻造', DI.ModelMgr.ModelEquip.forgeState);
        com.setSelectedPage('选中', equip ? '是' : '否');
        if (!equip) return;
        const { sameName } = DI.Ref.RefMgrequip.getRef('resId', equip.resId)!;
        const running = DI.ModelMgr.ModelEquip.getCountDownCmdEquip();
        // The page is '否' only while the piece that is counting down has quality 0. With nothing
        // counting down the comparison is undefined === 0, which gives '是'.
        com.setSelectedPage('可升星', running?.quality === 0 ? '否' : '是');
        com.setSelectedPage('按钮', equip.heroId === this.heroId ? '卸下' : '穿戴');
        com.tm('com_pub_item').updateByRefId(equip.resId);
        com.tm('text_name').text = equipName(equip.resId, equip.level);
        com.tm('text_hero').text = wearerName(equip);
        com.tm('text_set').text = sameName ? sameName + FW.G_W('套装') : '';
        showEquipLines(this, com.tm('com_equip_attr'), equip);
    }

    private async onBtnOperClick(): Promise<void> {
        const { equip, heroId: heroResId } = this;
        if (!equip) return;
        // Settled before the request is sent: the record may name another wearer once the reply is
        // there, and the sound and the tip below must still fit what was asked.
        const isWorn = equip.heroId === heroResId;
        const Request = isWorn ? RequestHeroEquipDown : RequestHeroEquipUp;
        const reply = await this.ask(Request, { heroResId, equipCommonId: equip.commonId });
        // Without a reply the panel stays open with its selection, so the player can try again.
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(reply.infactPower ?? '');
        if (!isWorn) FW.playSound('wear');
        DI.showTip(FW.G_W(isWorn ? '卸下成功' : '穿戴成功'));
        this.unload();
    }

    private openEquipOpt(kind: 'strengthen' | 'starUp'): void {
        if (this.equip) DI.CtrlMgr.CtrlEquip.openOperation(kind, this.equip);
    }
}
