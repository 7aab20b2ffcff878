import { ResourceMgr } from '#engine/ResourceMgr';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { fullScreenPicture } from '#app/utils/fullScreenPicture';

/** The film's pictures by the children that show them. */
const PICTURES: Record<string, string> = {
    画面_城市: '城市_背景.jpg',
    画面_断电: '开场_断电.jpg',
    画面_荒野: '开场_荒野.jpg',
    画面_尸群: '开场_尸群.jpg',
    画面_归途: '开场_归途.jpg',
    画面_城墙: '登录_背景.jpg',
    片名: 'img_game_logo_dovi_def.png',
};

/** The same with the files that fit the window. */
export const filmPictures = (): [child: string, path: string][] =>
    Object.entries(PICTURES).map(([name, file]) => [name, ResourceMgr.handlePath(fullScreenPicture(file))]);

/** How it came to this, in five pictures. It lies over a screen that offers to skip it. */
export class OpeningFilm extends ScriptObject {
    static override readonly __cname = 'OpeningFilm';
    private com: Com | undefined;
    private paths: readonly (readonly [child: string, path: string])[] = [];

    /** Ends at once when it can't be shown. */
    async play(screen: Com, onTap: () => void, onEnd: () => void): Promise<void> {
        this.paths = filmPictures();
        FW.showLoading();
        const [com] = await Promise.all([
            FW.FairyMgr.createComAsync('ui://登录/组件_开场'),
            ...this.paths.map(([, path]) => ResourceMgr.load(path)),
        ]);
        FW.removeLoading();
        if (!com || this.destroyed) {
            com?.destroy();
            if (!this.destroyed) onEnd();
            return;
        }
        this.com = com.toFullParent(screen);
        com.name = 'film';
        for (const [name, path] of this.paths) com.tm(name).url = path;
        com.setClick(onTap, this);
        com.tmt('t0').play(onEnd, 1, this);
    }

    /** The phone may be turned meanwhile. */
    fit(): void {
        const { com } = this;
        if (com?.parent) com.setSize(com.parent.width, com.parent.height);
    }

    /** Stands still while the player is asked something. */
    set isPaused(isPaused: boolean) {
        if (this.com) this.com.tmt('t0').timeScale = isPaused ? 0 : 1;
    }

    override destroy(): void {
        super.destroy();
        this.com?.destroy();
        // They are large, and nobody sees them twice. Others are on show elsewhere.
        for (const [, path] of this.paths) if (path.includes('开场_')) ResourceMgr.release(path);
    }
}
