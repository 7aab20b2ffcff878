/*
 * Shows one mail in a panel of its own, leaving the content to Letter and closing itself by the
 * button or once the goods are taken.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdMailView } from '#protobuf/messages';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { Letter } from './Letter';

/** One mail: its words, and what lies in it. */
export class PanelSysMail extends GamePanel.of('ui://邮件/组件_邮件展示')<CmdMailView> {
    static override readonly __cname = 'PanelSysMail';

    override init(mail: CmdMailView): void {
        const { com } = this;
        // The words come back from show, and this panel has a plain text field for them.
        com.tm('lb_content').text = new Letter(this, com as Com, () => this.unload()).show(mail);
        com.tm('btn_ok').setClick(this.unload, this);
        com.toCenter();
    }
}

export const SysMail = GamePanelProxy.of('SysMail', PanelSysMail);
