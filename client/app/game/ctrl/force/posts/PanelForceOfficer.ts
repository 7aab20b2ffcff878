/*
 * Draws a slot for each post in the officer table and fills it with the holder from the server's
 * list. askServer and becomeTop both lead to a fresh list, and updateView then redraws the slots
 * as a whole. A tap opens ForceOfficerInfo with the post and the holder known from the last
 * answer.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdForceOfficial } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestForceOfficerList } from '#app/generated/requestMsg/RequestForceMsg';
import { Post } from '#app/game/model/main/postRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { BigNum } from '#libutil/BigNum';
import { awayFor } from '../drawMember';
import { showHome } from '../showHome';
import { ForceOfficerInfo } from './PanelForceOfficerInfo';

/** The posts of the force with their holders. A tap on one tells what it allows. */
export class PanelForceOfficer extends GamePanel.of('ui://阵营/组件_阵营_阵营职务') {
    static override readonly __cname = 'PanelForceOfficer';
    declare proxy: GamePanelProxy;
    override askServerEvery = 4000;

    override init(): void {
        showHome(this.com.tm('icon_home'), DI.CacheMgr.getCmdRole()!.force);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestForceOfficerList, {}, how);
        if (!reply) return false;
        this.updateView(reply.tlCmdForceOfficial);
        return true;
    }

    /** A panel above may have changed something. */
    override becomeTop(): void {
        void this.askAnew('quietly');
    }

    private updateView(officials: readonly CmdForceOfficial[]): void {
        // The loop goes over the table and not over the officials, so vacant posts are drawn too.
        // Without a holder each field is set to its empty form, which wipes one who has left.
        for (const { id, name } of DI.Ref.RefMgrofficer.getRefAll()) {
            const holder = officials.find(({ officerId }) => officerId === id);
            // The layout needs a slot for each id in the table: id 3 is drawn in com_officer3.
            const slot: Com<'ui://阵营/组件_阵营_官职'> = this.com.tm(`com_officer${id}` as 'com_officer2');
            slot.tm('text_office').text = name;
            slot.setSelectedPage('空缺', holder ? '否' : '是');
            // A vacant post counts as not online, hence the check for a holder before the logout
            // time.
            slot.setSelectedPage('在线', holder && !holder.loginOutTime ? '是' : '否');
            slot.tm('com_item_player').updateHead(holder?.avatar);
            slot.tm('text_name').text = holder?.name ?? '';
            slot.tm('text_fight_power').text = BigNum.shortNum(holder?.infactPower ?? 0);
            slot.tm('text_online').text = holder ? awayFor(holder.loginOutTime) : '';
            // The handler captures the holder of this pass, so it has to be set again with each
            // answer; otherwise a tap would open the details with an outdated holder.
            slot.setClick(() => {
                // Nobody gives the lead away.
                if (holder || id !== Post.president) {
                    this.proxy.parent.addPanel(ForceOfficerInfo, { officerId: id, cmdForceOfficial: holder });
                }
            }, this);
        }
    }
}

export const ForceOfficer = GamePanelProxy.of('ForceOfficer', PanelForceOfficer);
