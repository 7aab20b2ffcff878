import { Bundles } from '#platform/assets/Bundles';
import { bundles } from './bundles';

/** Loads the program's bundles, each when it is first needed. */
export class ModuleMgr {
    static readonly inst = new ModuleMgr();
    /** False where the program comes in one piece: every bundle is there from the start. */
    static enableSubpackages = true;

    private readonly bundles = new Bundles(bundles);

    hasModule(name: string): boolean {
        return name in bundles;
    }

    /** Names of the bundles that are there. */
    get readyModules(): string[] {
        return Object.keys(bundles).filter((name) => this.isModuleReady(name));
    }

    isModuleReady(name: string): boolean {
        return !ModuleMgr.enableSubpackages || this.bundles.isReady(name);
    }

    /** Tells whether the bundle is there. One that can't be had may be asked for again. */
    async loadModule(name: string, callback?: (ready: boolean) => void): Promise<boolean> {
        const ready = this.isModuleReady(name) || (await this.load(name));
        callback?.(ready);
        return ready;
    }

    loadModuleProto(): Promise<boolean> {
        return this.loadModule('protobuf');
    }
    loadModuleSdkMiniweixinkelmi(): Promise<boolean> {
        return this.loadModule('miniweixinkelmi');
    }
    loadModuleSdkMiniWeiXinBrastova(): Promise<boolean> {
        return this.loadModule('miniweixinbrastova');
    }

    private async load(name: string): Promise<boolean> {
        console.log('loadModule start: ', name);
        try {
            await this.bundles.load(name);
        } catch (error) {
            console.error('loadModule error: ', name);
            console.error(error);
            return false;
        }
        console.log('loadModule end: ', name);
        return true;
    }
}
