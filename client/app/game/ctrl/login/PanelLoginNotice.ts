import type { Notice } from '#app/game/model/public/ModelPublicData';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { drawNotice } from './LayerNotice';

/** News for everybody who logs in. */
export class PanelLoginNotice extends GamePanel.of('ui://登录/组件_公告')<{ noticeList: readonly Notice[] }> {
    static override readonly __cname = 'PanelLoginNotice';

    override init({ noticeList: [notice] }: { noticeList: readonly Notice[] }): void {
        if (notice) drawNotice(this.com, notice);
    }
}

export const LoginNotice = GamePanelProxy.of('LoginNotice', PanelLoginNotice);
