/*
 * Shows the first notice of a list and stores its text on the device when the panel is released.
 * wasRead compares a notice with that stored text.
 */
import { EngineMain } from '#engine/EngineMain';
import type { Notice } from '#app/game/model/public/ModelPublicData';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { drawNotice } from './LayerNotice';

const KEY = 'readLoginNotice';
/**
 * Title and content together identify a notice: change one character and it counts as unread.
 */
const textOf = ({ title, content }: Notice): string => `${title}\n${content}`;

export const wasRead = (notice: Notice): boolean => EngineMain.readLocalStorage(KEY) === textOf(notice);

/** News for everybody who logs in. */
export class PanelLoginNotice extends GamePanel.of('ui://登录/组件_公告')<{ noticeList: readonly Notice[] }> {
    static override readonly __cname = 'PanelLoginNotice';
    private notice: Notice | undefined;

    override init({ noticeList: [notice] }: { noticeList: readonly Notice[] }): void {
        this.notice = notice;
        if (notice) drawNotice(this.com, notice);
    }

    /** Whoever has closed it has read it. */
    override release(): void {
        // An empty list leaves `notice` undefined, and then the text stored earlier stays.
        if (this.notice) EngineMain.saveLocalStorage(KEY, textOf(this.notice));
    }
}

export const LoginNotice = GamePanelProxy.of('LoginNotice', PanelLoginNotice);
