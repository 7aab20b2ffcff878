import type { Stage } from '#platform/stage/Stage';
import { storage } from '#platform/storage/Storage';
import type { Frame } from '#platform/ui/Frame';
import { Picture } from '#platform/ui/Picture';
import type { AppMain } from './AppMain';
import { AppStepBase } from './AppStepBase';
import { ModuleMgr } from './ModuleMgr';

declare global {
    /** Takes the first picture off the stage; the login screen does so when it opens. */
    var removeFirstLoading: (() => void) | undefined;
}

const LOGIN_PICTURE = 'res/uiIcon/登录_背景';
/** Seconds until a bundle that couldn't be had is asked for again. */
const RETRY = 2;

/** Brings the program up, one step after the other: the engine's bundle, a first picture, the framework, the game. */
export class AppStep {
    private readonly defStep = new AppStepBase();
    private firstFrame: Promise<Frame | undefined> | undefined;
    private nodeFirstLoading: Picture | undefined;

    constructor(
        private readonly startCallback: () => void,
        private readonly stage: Stage,
    ) {}

    start(): void {
        // Asked for at once, so that the player sees something as soon as can be.
        this.firstFrame = this.loadFirstFrame();
        this.initModuleEngine();
    }

    update(): void {
        this.defStep.updateWrap();
    }

    initModuleEngine(): void {
        this.enterBundle('engine', () => this.initFirstLoading());
    }

    initFirstLoading(): void {
        const show = async (): Promise<void> => this.showFirstLoading(await this.firstFrame);
        this.enter(
            'FirstLoading',
            () => void show(),
            () => !!this.nodeFirstLoading,
            () => this.initModuleFramework(),
        );
    }

    initModuleFramework(): void {
        this.enterBundle('framework', this.startCallback);
    }

    initModuleApp(manifestUrl: string, startComponent: AppMain): void {
        this.enterBundle('app', () => globalThis.initAppCallback!(manifestUrl, startComponent));
    }

    private enterBundle(name: string, next: () => void): void {
        const load = async (): Promise<void> => {
            if (!(await ModuleMgr.inst.loadModule(name))) this.stage.scheduleOnce(() => void load(), RETRY);
        };
        this.enter(
            name,
            () => void load(),
            () => ModuleMgr.inst.isModuleReady(name),
            next,
        );
    }

    private enter(name: string, begin: () => void, isDone: () => boolean, next: () => void): void {
        const step = this.defStep;
        step.init(name);
        step.setCallback(begin, () => {
            if (!isDone()) return;
            step.exitWrap();
            next();
        });
        step.enterWrap();
    }

    /** The picture that the login screen showed last. One that is gone must not keep the player waiting. */
    private async loadFirstFrame(): Promise<Frame | undefined> {
        const last = storage.read('last_login_bg')?.replace('.png', '') || LOGIN_PICTURE;
        for (const path of [last, last, LOGIN_PICTURE]) {
            const frame = await this.stage.host.load(path);
            if (frame) return frame;
        }
        return undefined;
    }

    private showFirstLoading(frame: Frame | undefined): void {
        const picture = new Picture();
        picture.name = 'FirstLoadingSprite';
        if (frame) {
            picture.frame = frame;
            picture.setSize(frame.sourceWidth, frame.sourceHeight);
        }
        picture.toCenterParent(this.stage.root);
        this.stage.onResize(() => picture.toCenter(), picture);
        globalThis.removeFirstLoading = () => {
            picture.destroy();
            globalThis.removeFirstLoading = undefined;
        };
        this.nodeFirstLoading = picture;
    }
}
