/*
 * Keeps the panel at the upper left current from two sides. Changed records redraw the player: the
 * role brings name, head and level line, a building only the level line. A timer of one second
 * moves the clock and the order buttons together.
 */
import { DI } from '#app/controller/DI';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { OrderButtons } from './OrderButtons';

/** Who the player is, the server's time, and which orders of his force hold. A tap on him opens his page, with the settings and the way out. */
export class LayerMainUIPlayer extends GameLayerUI.of('ui://主界面/组件_左上UI') {
    static override readonly __cname = 'LayerMainUIPlayer';
    /**
     * Set in init before the first timeUpdate, which relies on it.
     */
    private orders!: OrderButtons;

    override init(): void {
        this.com.tm('按钮_玩家').setClick(() => DI.CtrlMgr.CtrlRole.roleMain().load(), this);
        DI.CacheMgr.setEventChange('CmdRole', this, this.updateCmdRole);
        DI.CacheMgr.setEventChange('CmdBuilding', this, this.updateLevel);
        this.orders = new OrderButtons(this.com.tm('node_order'));
        // The order buttons are made by hand here, so their end is tied to that of the layer.
        this.toolSet.addDefer(() => this.orders.destroy());
        this.toolSet.addTimer(1000, this.timeUpdate, this);
        // Without this call the clock would stay unset for the first second.
        this.timeUpdate();
    }

    /**
     * The first filling of the player's data happens here, not in init.
     */
    override enter(): void {
        this.updateCmdRole();
    }

    private updateCmdRole(): void {
        const role = DI.ModelMgr.ModelRole.CmdRole;
        const button = this.com.tm('按钮_玩家');
        button.tm('text_name').text = role.name;
        button.tm('com_playerhead').updateByCmdX(role);
        this.updateLevel();
    }

    private updateLevel(): void {
        const { militaryRank } = DI.ModelMgr.ModelRole.CmdRole;
        // A hall level of 0 is shown as 1, and a rank without a row as an empty name.
        this.com
            .tm('按钮_玩家.text_level')
            .setVar('level', DI.ModelMgr.ModelBuilding.hallLevel || 1)
            .setVar('rank', DI.Ref.RefMgrmilitaryRank.getRef('id', militaryRank)?.name ?? '')
            .flushVars();
    }

    private timeUpdate(): void {
        this.com.tm('文本_时间_imgfont').text = TimeUtil.time2String2Time(TimeUtil.now());
        this.orders.update();
    }
}

export const MainUIPlayer = GameLayerUIProxy.of('MainUIPlayer', LayerMainUIPlayer);
