import { ScriptObject } from '#framework/base/ScriptObject';
import type { AppSceneProxy } from './AppSceneProxy';

/** Knows which scene is open, and the way that the player took to it: closing a scene leads back to the one before. */
export class AppSceneMgr extends ScriptObject {
    static override readonly __cname: string = 'AppSceneMgr';
    static readonly instance = new AppSceneMgr();

    current: AppSceneProxy | undefined;
    /** The scene opened last stands at the end. Each stands there once: going to and fro between two makes no long way back. */
    private history: AppSceneProxy[] = [];

    switchToSceneBehavior(proxy: AppSceneProxy): void {
        const at = this.history.indexOf(proxy);
        const before = at < 0 ? this.history : this.history.slice(0, at);
        this.history = proxy.getIsMain() ? [proxy] : [...before, proxy];
        this.current = proxy;
    }

    GetPreSceneProxy(proxy: AppSceneProxy): AppSceneProxy | undefined {
        return this.history[this.history.indexOf(proxy) - 1];
    }

    /** The way back is kept. */
    unloadScene(): void {
        this.current = undefined;
    }
}
