/*
 * Shows one post with its description and holder, and lets those entitled fill or clear it. init
 * draws the holder handed over by the caller; askServer later puts the current one from the
 * officers' list in his place, both through drawHolder. Each button passes checkPower first.
 * appoint then hands over to ForceOfficerAppoint, while remove sends the request itself and closes
 * the panel on success.
 */
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { CmdForceOfficial } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestForceCancelOfficial, RequestForceOfficerList } from '#app/generated/requestMsg/RequestForceMsg';
import { GIVEN, mayGive } from '#app/game/model/main/postRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { ForceOfficerAppoint } from './PanelForceOfficerAppoint';

interface Params {
    officerId: number;
    /** Nobody holds it otherwise. */
    cmdForceOfficial?: CmdForceOfficial;
}

/** Posts that bring nothing but honour. */
const HONORARY = [5, 7, 9];

/** A post: what it allows and who holds it. Those who give posts can take it from him, or find somebody for it. */
export class PanelForceOfficerInfo extends GamePanel.of('ui://阵营/组件_阵营_官职_详情')<Params> {
    static override readonly __cname = 'PanelForceOfficerInfo';
    declare proxy: GamePanelProxy<Params>;
    override askServerEvery = 4000;
    /**
     * Kept from init because askServer and both buttons need to know the post later.
     */
    private _officerId = 0;

    override init({ officerId, cmdForceOfficial }: Params): void {
        const { com } = this;
        const { RefMgrofficer } = DI.Ref;
        this._officerId = officerId;
        const { name, power, powerDesc } = RefMgrofficer.getRef('id', officerId)!;
        com.tm('com_pub_layer').title = name;
        // For these posts a fixed hint stands in place of the table's description.
        const isHonorary = HONORARY.includes(officerId);
        com.tm('组件_描述.text_desc').text = isHonorary ? FW.G_W('该官职暂无功能') : powerDesc;
        const own = RefMgrofficer.getRef('id', DI.CacheMgr.getCmdRole()!.nobility);
        // Decides only what is displayed: the player's own post must have commissionOfficer 1 and
        // the power of the post shown must be below GIVEN. A player without a post gets 无. The
        // buttons ask mayGive on their own.
        com.setSelectedPage('权限', own?.commissionOfficer === 1 && power < GIVEN ? '有' : '无');
        com.tm('btn_appoint').setClick(this.appoint, this);
        com.tm('btn_remove').setClick(this.remove, this);
        this.drawHolder(cmdForceOfficial);
    }

    /** Somebody else may give it away meanwhile. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestForceOfficerList, {}, how);
        // A vacant post finds nobody and clears the fields; a failed request leaves the holder as
        // drawn.
        if (reply) this.drawHolder(reply.tlCmdForceOfficial.find(({ officerId }) => officerId === this._officerId));
        return !!reply;
    }

    /**
     * Without a holder the name becomes empty and the power 0, so nothing remains of the one
     * before.
     */
    private drawHolder(holder?: CmdForceOfficial): void {
        const { com } = this;
        com.setSelectedPage('空缺', holder ? '否' : '是');
        com.tm('text_name').text = holder?.name ?? '';
        com.tm('text_fight_power').text = BigNum.shortNum(holder?.infactPower ?? 0);
        com.tm('com_item_player').updateHead(holder?.avatar);
    }

    /** The head of personnel is the president's own choice. */
    private checkPower(): boolean {
        // Reads the player's post at the moment of the tap, as it can have changed since init
        // chose the page.
        const isAllowed = mayGive(DI.CacheMgr.getCmdRole()!.nobility, this._officerId, DI.Ref);
        if (!isAllowed) DI.showTip(FW.G_W('权限不足'));
        return isAllowed;
    }

    private appoint(): void {
        if (!this.checkPower()) return;
        // Only the post is handed over; the next panel fetches its own candidates. It is added to
        // the parent because this one is unloaded right after.
        this.proxy.parent.addPanel(ForceOfficerAppoint, { officerId: this._officerId });
        this.unload();
    }

    private async remove(): Promise<void> {
        if (!this.checkPower()) return;
        // Names the post and not its holder, so it applies to whoever holds it when the server
        // handles the request.
        const reply = await this.ask(RequestForceCancelOfficial, { officerId: this._officerId });
        if (!reply) return;
        DI.showTip(FW.G_W('卸任成功'));
        this.unload();
    }
}

export const ForceOfficerInfo = GamePanelProxy.of('ForceOfficerInfo', PanelForceOfficerInfo);
