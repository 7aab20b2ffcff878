import { LayerOrder } from '../LayerOrder';
import { UIProxy } from '../UIProxy';
import type { AppScene } from './AppScene';
import { AppSceneMgr } from './AppSceneMgr';

/** Opens a scene, the ground on which all screens lie: the login, the city, the world. One is open at a time. */
export abstract class AppSceneProxy<Params = any> extends UIProxy<Params> {
    static override readonly __cname: string = 'AppSceneProxy';

    abstract override getUIClass(): new () => AppScene<Params>;

    /** Nothing lies behind a main scene: closing it leads nowhere. */
    getIsMain(): boolean {
        return false;
    }
    override getSortOrder(): number {
        return LayerOrder.Scene;
    }
    override getSortOrder2(): number {
        return 0;
    }
    override getIsRedsident(): boolean {
        return true;
    }

    override loadAwaitList(): never {
        throw new Error('Scene不支持直接loadAwaitList');
    }

    /** The open scene makes room for this one. */
    override setIsLoad(on: boolean): boolean {
        if (on === this.isLoad) return false;
        const { instance: scenes } = AppSceneMgr;
        if (on) {
            scenes.current?.unload(true);
            scenes.switchToSceneBehavior(this);
        } else scenes.unloadScene();
        return super.setIsLoad(on);
    }

    /** Leads back to the scene before this one, unless it is to `stay` away. */
    override unload(stay = false): boolean {
        if (!this.isLoad) return false;
        const before = stay ? undefined : AppSceneMgr.instance.GetPreSceneProxy(this);
        before?.load(before.initParams);
        // Loading the other one has closed this one, if it could be loaded.
        if (this.isLoad) this.setIsLoad(false);
        return true;
    }
}
