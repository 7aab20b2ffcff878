import { host } from '#platform/host/host';
import type { Stage } from '#platform/stage/Stage';
import { AppStep } from './AppStep';
import { ModuleMgr } from './ModuleMgr';
import { newScreenAdapter } from './newScreenAdapter';

declare global {
    /** For the application around the game, should it want to know when the player leaves and comes back. */
    var app_onHide: () => void;
    var app_onShow: () => void;
    /** Hears what that application says, in JSON; the game puts it here. */
    var beCallByNativeWithInfo: ((json: string) => void) | undefined;
}

/** Everything begins here and runs from here: each frame goes to the start-up steps, then to the framework. */
export class AppMain {
    /** The manifest of the packaged files, on hosts that can replace them. */
    manifestUrl = host.shell?.files ? 'project.manifest' : '';
    readonly moduleMgr = ModuleMgr.inst;
    readonly screenAdapter = newScreenAdapter;
    private readonly appStep: AppStep;
    private readonly scheduled = new Set<() => void>();
    private frameworkUpdate = (_ms: number): void => {};

    constructor(private readonly stage: Stage) {
        this.appStep = new AppStep(() => this.onFramework(), stage);
    }

    onLoad(): void {
        globalThis.app_onHide = globalThis.app_onShow = () => {};
        const onHidden = (hidden: boolean): void => {
            const hook = hidden ? 'app_onHide' : 'app_onShow';
            console.log(hook);
            globalThis[hook]();
        };
        if (host.miniGame) {
            host.miniGame.onHide(() => onHidden(true));
            host.miniGame.onShow(() => onHidden(false));
        } else this.stage.onHidden(onHidden);
        globalThis.globalCallByNativeWithInfo = (json) => this.beCallByNativeWithInfo(json);
        this.screenAdapter.follow(this.stage);
    }

    start(): void {
        this.stage.onFrame((ms) => this.update(ms));
        this.appStep.start();
    }

    update(ms: number): void {
        this.appStep.update();
        this.frameworkUpdate(ms);
    }

    onDestroy(): void {
        this.stage.root.removeChildren(true);
    }

    /** The text isn't logged: it may hold a login. */
    beCallByNativeWithInfo(json: string): void {
        console.log('beCallByNativeWithInfo');
        globalThis.beCallByNativeWithInfo?.(json);
    }

    // ---- a clock for those who belong to no screen

    scheduleOnce(fn: () => void, seconds: number): () => void {
        const run = (): void => {
            this.scheduled.delete(run);
            fn();
        };
        this.scheduled.add(run);
        this.stage.scheduleOnce(run, seconds);
        return run;
    }

    /** Takes what `scheduleOnce` has returned. */
    unschedule(handle: () => void): void {
        this.scheduled.delete(handle);
        this.stage.unschedule(handle);
    }

    unscheduleAllCallbacks(): void {
        for (const handle of this.scheduled) this.unschedule(handle);
    }

    private onFramework(): void {
        this.frameworkUpdate = globalThis.frameworkUpdate!;
        globalThis.frameworkUpdate = undefined;
        this.appStep.initModuleApp(this.manifestUrl, this);
    }
}
