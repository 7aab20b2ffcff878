import type { Notice } from '#app/game/model/public/ModelPublicData';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { drawNotice } from './LayerNotice';

export class LoginNotice extends GamePanelProxy<{ noticeList: readonly Notice[] }> {
    static override readonly __cname = 'LoginNotice';
    getUrl(): string {
        return 'ui://登录/组件_公告';
    }
    getUIClass() {
        return PanelLoginNotice;
    }
}

/** News for everybody who logs in. */
export class PanelLoginNotice extends GamePanel<{ noticeList: readonly Notice[] }> {
    static override readonly __cname = 'PanelLoginNotice';

    override init({ noticeList: [notice] }: { noticeList: readonly Notice[] }): void {
        if (notice) drawNotice(this.com, notice);
    }
}
