/*
 * Starts fetching newer files as soon as it opens and draws the progress. HotUpdateUtil reports
 * through a callback while bringFiles waits for the final result; a result other than 'finish'
 * closes the panel and is handed to onFail.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { HotUpdateUtil, type UpdateResult } from '#app/game/model/hotUpdate/HotUpdateUtil';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

export type OnFail = (result: UpdateResult) => void;

/** Shows how newer files of the game arrive. If they don't, `onFail` lets the player in with those he has. */
export class PanelUpdate extends GamePanel.of('ui://登录/组件_更新')<{ onFail: OnFail }> {
    static override readonly __cname = 'PanelUpdate';

    override init({ onFail }: { onFail: OnFail }): void {
        const { com } = this;
        com.tm('text_updateTip').text = FW.G_W('更新中...');
        com.tm('labelList').initVirtualList(com, (_: number, row: Com, text: string) => {
            row.tm('desc').text = text;
        });
        com.tm('labelList').update([
            `${FW.G_W('新版本')} ${HotUpdateUtil.inst.remoteVersion}`,
            FW.G_W('下载完成后游戏会自动重启，请保持网络畅通。'),
        ]);
        this.updatePrigress(0, '');
        void this.bringFiles(onFail);
    }

    private async bringFiles(onFail: OnFail): Promise<void> {
        const result = await HotUpdateUtil.inst.hotUpdate((percent, text) => {
            // A report may come in after the panel has closed; its children are not touched then.
            if (this.isValid) this.updatePrigress(percent, text);
        });
        // After 'finish' onFail is not called, so a caller that waits for it, as bringUpToDate
        // does, doesn't go on to the login.
        if (result === 'finish' || !this.isValid) return;
        this.unload();
        // The result goes along because bringUpToDate tells NoRoom from other failures.
        onFail(result);
    }

    private updatePrigress(percent: number, text: string): void {
        this.com.tm('bar_progress').value = percent;
        this.com.tm('text_progress').text = text;
    }
}

export const Update = GamePanelProxy.of('Update', PanelUpdate);
