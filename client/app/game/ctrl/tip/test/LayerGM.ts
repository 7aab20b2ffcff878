/*
 * A developers' console: the player types a line or picks one from the list, and OK carries it
 * out. A line is tried as a screen to open, then as a battle to replay, and otherwise goes to the
 * server as a general command.
 */
import { FW } from '#framework/FW';
import { LayerOrder } from '#framework/layer/LayerOrder';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { RequestSystemGm } from '#app/generated/requestMsg/RequestSystemMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { watchBegunBattle, runBattleCommand } from './battleCommands';
import { commands, facts, type GmRow } from './gmRows';

export class ProxyGM extends GameLayerProxy {
    static override readonly __cname = 'ProxyGM';
    getUIClass() {
        // LayerGM is declared further down; naming it inside the method puts off the lookup until
        // the module has loaded.
        return LayerGM;
    }
    override getSortOrder(): number {
        return LayerOrder.TipsUI;
    }
}

/** Lines that only open a screen. */
const SCREENS: Record<string, () => void> = {
    openDormancy: () => DI.CtrlMgr.CtrlDormancy.openLayeDormancy(),
    openDrawCard: () => DI.CtrlMgr.CtrlDormancy.openLayerPermanentDrawingCard(),
};

/** For developers: sends commands to the server, which takes them only in development, and tells what the device is. */
export class LayerGM extends GameLayer.of('ui://GM/组件_GM') {
    static override readonly __cname = 'LayerGM';
    /** What was sent last stands there the next time. */
    static initText = 'add';

    override init(): void {
        this.com.tm('文本_GM').text = LayerGM.initText;
        this.com.tm('按钮_确定').setClick(this.onClickOk, this);
        this.com.tm('按钮_缓存池').setClick(() => DI.CtrlMgr.CtrlTip.showTestPool(), this);
        this.updateView();
    }

    private updateView(): void {
        const list = this.com.tm('list');
        list.initVirtualList(this, this.renderListItem, this.onClickItem);
        list.update([...commands(), ...facts()]);
    }

    private renderListItem(_: number, row: Com<'ui://GM/组件_GM_行'>, { gm, desc }: GmRow): void {
        row.tm('gm').text = gm;
        row.tm('desc').text = desc;
    }

    private onClickItem(_index: number, _row: Com, { gm }: GmRow): void {
        // A tap only copies the line into the field, where its placeholders can be replaced.
        // Nothing is sent before OK.
        this.com.tm('文本_GM').text = gm;
    }

    private async onClickOk(): Promise<void> {
        const cmd = this.com.tm('文本_GM').text.trim();
        if (!cmd) return;
        // Kept before anything is sent, so the line is there next time even if the command fails.
        LayerGM.initText = cmd;
        // Looks at own keys only, so that a typed 'toString' is not taken for a screen.
        if (Object.hasOwn(SCREENS, cmd)) {
            this.unload();
            return SCREENS[cmd]!();
        }
        if (await runBattleCommand(cmd)) return this.unload();
        if (!(await this.ask(RequestSystemGm, { cmd }))) return;
        DI.showTip(FW.G_W('已执行'));
        // Comes after the server's answer, because the battle must have begun before it can be
        // shown. 'battlecity 12 1' opens city 12 and closes this window.
        if (watchBegunBattle(cmd)) this.unload();
    }
}
