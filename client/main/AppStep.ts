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
const WIDE_LOGIN_PICTURE = `${LOGIN_PICTURE}_宽`;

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
        this.enter(
            name,
            () => void ModuleMgr.inst.need(() => ModuleMgr.inst.loadModule(name)),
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

    /** The picture that the login screen showed last, or will show. One that is gone must not keep the player waiting. */
    private async loadFirstFrame(): Promise<Frame | undefined> {
        const { width, designWidth, host } = this.stage;
        const usual = width > designWidth ? WIDE_LOGIN_PICTURE : LOGIN_PICTURE;
        const last = storage.read('last_login_bg')?.replace('.png', '') || usual;
        for (const path of [last, last, LOGIN_PICTURE]) {
            const frame = await host.load(path);
            if (frame) return frame;
        }
        return undefined;
    }

    private showFirstLoading(frame: Frame | undefined): void {
        const { stage } = this;
        const picture = new Picture();
        picture.name = 'FirstLoadingSprite';
        picture.frame = frame;
        // It covers the stage as the login's picture does, which takes its place unnoticed.
        const fit = (): void => {
            const { sourceWidth = 1, sourceHeight = 1 } = frame ?? {};
            const scale = Math.max(stage.width / sourceWidth, stage.height / sourceHeight);
            picture.setSize(sourceWidth * scale, sourceHeight * scale).toCenterParent(stage.root);
        };
        fit();
        stage.onResize(fit, picture);
        globalThis.removeFirstLoading = () => {
            picture.destroy();
            globalThis.removeFirstLoading = undefined;
        };
        this.nodeFirstLoading = picture;
        // The next steps come one after the other, but not their code: it may come once the picture has been drawn.
        const loadNext = (): void => {
            for (const name of ['framework', 'app']) void ModuleMgr.inst.loadModule(name);
        };
        stage.scheduleOnce(() => stage.scheduleOnce(loadNext, 0), 0);
    }
}
