import { Bundles } from '#platform/assets/Bundles';
import { host } from '#platform/host/host';
import { Stage } from '#platform/stage/Stage';
import { askToTryAgain } from '#platform/ui/insist';
import { bundles } from './bundles';
import { whyLost } from './whyLost';

/** Seconds until a bundle that couldn't be had is asked for again, and how often it is before the player hears of it. */
const RETRY = 2;
const TRIES = 4;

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

    /**
     * Ends when there is what the game can't go on without. If some tries don't bring it, the player reads why, and a tap
     * begins the page anew: some browsers remember a module that has failed as long as the page lives.
     */
    async need(load: () => Promise<boolean>): Promise<void> {
        while (!(await this.persist(load))) {
            await askToTryAgain(`${await whyLost()}，点击屏幕重新进入`);
            host.restart();
        }
    }

    /** Tells whether the bundle came within some tries. */
    async persist(load: () => Promise<boolean>, tries = TRIES): Promise<boolean> {
        while (!(await load())) {
            if (--tries <= 0) return false;
            await new Promise<void>((resolve) => Stage.current.scheduleOnce(resolve, RETRY));
        }
        return true;
    }

    /** Why a bundle can't be had, in words for the player. */
    readonly whyLost = whyLost;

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
