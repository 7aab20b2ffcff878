/*
 * Shows one privilege with its effects and its price, and sends the request that unlocks it. The
 * caller passes the state, which stays as it was on opening, while the price and whether the
 * player can pay follow his record as it changes. A click either unlocks the privilege and closes
 * the dialog, or says what stands in the way. The new list of privileges isn't stored here but by
 * `CtrlMilitaryRank`, which listens for the same reply.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestRoleActiveMilitaryPrivilege } from '#app/generated/requestMsg/RequestRoleMsg';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { effectInWords } from './privilegeInWords';

/** Whether a privilege can be had: its rank isn't reached, or only gold is missing, or it is there. */
export type PrivilegeState = '未开放' | '可解锁' | '已解锁';

interface PrivilegeParams {
    id: number;
    state: PrivilegeState;
}

/** One privilege: what it does, and the gold that unlocks it. */
export class LayerMilitaryRankActivationInfo extends GameLayer.of('ui://军衔/组件_军衔_解锁')<PrivilegeParams> {
    static override readonly __cname = 'LayerMilitaryRankActivationInfo';
    /**
     * Set at the start of `init`, before the price is drawn, since `canPay` reads it.
     */
    private row!: RefRows['militaryPrivilege'];

    override init({ id, state }: PrivilegeParams): void {
        const { com } = this;
        this.row = DI.Ref.RefMgrmilitaryPrivilege.getRef('id', id)!;
        const { effect, consume } = this.row;
        com.setSelectedPage('状态', state);
        // The first effect lends its icon to the whole privilege, so a row needs at least one.
        com.tm('icon').url = DI.Ref.RefMgrmilitaryType.getRef('type', effect[0]!.type)!.icon;
        com.tm('list').init(this, this.renderList);
        com.tm('list').update(effect.map(effectInWords));
        com.tm('list').resizeToFit();
        com.toCenter();
        const showPrice = (): void => {
            const price = BigNum.shortNum(consume);
            // The price turns red while the gold doesn't suffice.
            com.tm('text_cost').text = this.canPay ? price : `[color=#f0705c]${price}[/color]`;
        };
        // The way to more gold leads back here.
        followRecords(this, ['CmdRole'], showPrice);
        // The first drawing; the one above is for changes of the record.
        showPrice();
        com.tm('btn_active').setClick(
            () => (state === '可解锁' && this.canPay ? void this.active() : this.unActiveReason()),
            this,
        );
    }

    private renderList(_: number, item: Com<'ui://军衔/组件_军衔_文字'>, text: string): void {
        item.tm('text').text = text;
    }

    private get canPay(): boolean {
        return DI.ModelMgr.ModelRole.isPropertyOKById(this.row.consume, roleProperty.gold);
    }

    private async active(): Promise<void> {
        // Without a reply the dialog stays open, and the player can try again.
        if (!(await this.ask(RequestRoleActiveMilitaryPrivilege, { id: this.row.id }))) return;
        DI.showTip(FW.G_W('解锁成功'));
        this.unload();
    }

    private unActiveReason(): void {
        const { military, consume } = this.row;
        // The rank comes first, as gold wouldn't help without it. For a privilege not yet
        // unlocked, if neither rank nor gold is missing, what remains is its season.
        if (military > DI.ModelMgr.ModelRole.CmdRole.militaryRank) DI.showTip(FW.G_W('未激活该军衔'));
        else if (this.canPay) DI.showTip(FW.G_W('该特权在以后的赛季开放'));
        else {
            DI.showTip(StringUtil.format(FW.G_W('{0}不足'), DI.Ref.getRefNameById(roleProperty.gold)));
            // Offers a way to the gold that is missing, not to the whole price.
            DI.CtrlMgr.CtrlMainCity.moneyInsufficient.load(DI.ModelMgr.ModelRole.getGoldDiffer(consume));
        }
    }
}

export const MilitaryRankActivationInfo = GameLayerProxy.of(
    'MilitaryRankActivationInfo',
    LayerMilitaryRankActivationInfo,
);
