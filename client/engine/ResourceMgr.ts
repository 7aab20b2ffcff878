import { pictures } from '#platform/assets/Pictures';
import { resources, type Assets } from '#platform/assets/Resources';
import { insist } from '#platform/ui/insist';

/** Loads the resources packaged with the game, by their paths or by the mere names of their files. */
export const ResourceMgr = {
    /** The folder of each file, by its name with its extension. */
    tmUIIconPath: new Map<string, string>(),

    /** The path of a file that is named with or without its folder. */
    handlePath(name: string): string {
        const folder = this.tmUIIconPath.get(name);
        const path = name.replace(/\.[^./]*$/, '');
        return folder ? `${folder}/${path}` : path;
    },

    isHasFile(name: string): boolean {
        return this.tmUIIconPath.has(name);
    },

    /** Reads where each file lies. */
    async initUIIconConfig(): Promise<void> {
        const index: Record<string, string[]> = await this.needJson('uiIconConfig.json');
        for (const [folder, names] of Object.entries(index)) {
            for (const name of names) this.tmUIIconPath.set(name, folder);
        }
    },

    loadJson(path: string): Promise<any> {
        return resources.load(this.handlePath(path), 'json');
    },

    /** A file that the game can't go on without. When it can't be had, the player reads so, and taps to try again. */
    needJson(path: string): Promise<any> {
        return insist(() => this.loadJson(path), '游戏资料加载失败，请检查网络后点击屏幕重试');
    },

    /** Gives nothing when the resource can't be had. What is held already reaches the callback before the call returns. */
    async load<Type extends keyof Assets = 'picture', C = undefined>(
        path: string,
        callback?: (this: C, asset: Assets[Type] | undefined) => void,
        caller?: C,
        type = 'picture' as Type,
    ): Promise<Assets[Type] | undefined> {
        const fullPath = this.handlePath(path);
        const asset = resources.held(fullPath, type) ?? (await resources.load(fullPath, type));
        callback?.call(caller as C, asset);
        return asset;
    },

    /** A picture stays in memory until everybody who holds it has let it go, and some time longer. Loaders do so by themselves. */
    hold(path: string): void {
        pictures.hold(this.handlePath(path));
    },
    letGo(path: string): void {
        pictures.letGo(this.handlePath(path));
    },
    /** Whether a picture is in memory. */
    isHeld(path: string): boolean {
        return !!resources.held(this.handlePath(path), 'picture');
    },

    /** Takes all pictures that nobody holds out of memory. */
    releaseUnused(): void {
        pictures.tidy();
    },

    /** The file is another one now. */
    forget(path: string): void {
        pictures.forget(this.handlePath(path));
    },

    /** Forgets a file, unless it is a picture that somebody holds. */
    release(path: string): void {
        const fullPath = this.handlePath(path);
        pictures.release(fullPath);
        console.log('=======--------删除资源:', fullPath);
    },
};
