import { frameBudget } from '#platform/stage/frameBudget';
import { TestStage } from '#platform/ui/testing/TestStage';
import { resources } from '#platform/assets/Resources';
import type { Stage } from '#platform/stage/Stage';
import type { PackedCom, PackedPackage } from '#platform/ui/packed';
import { UpdateBeat } from '#framework/base/UpdateBeat';
import { FrameworkInit } from '#framework/fgui/FrameworkInit';
import { FW } from '#framework/FW';
import { Log } from '#framework/log/Log';
import { UIMgr } from '../UIMgr';

/** Components by their address. */
type Components = Record<string, Partial<PackedCom>>;

/** Screens on a stage without a screen, made of components that the test describes, with time that runs only when told. */
export class TestScreens {
    /** How many holds there are on the loading mask. */
    masks = 0;
    /** How often it was taken. */
    masksTaken = 0;
    readonly tips: string[] = [];
    /** What was logged as an error. */
    errors: string[] = [];

    private constructor(readonly stage: Stage) {
        Log.inst.log = () => {};
        Log.inst.error = (...values) => this.errors.push(values.join(' '));
        stage.onFrame((ms) => UpdateBeat.tick(ms));
        FW.init();
        // Tests count frames, however slow the machine is.
        frameBudget.slowness = 0;
        FW.showTip = (text) => this.tips.push(text);
        FW.showLoading = () => {
            this.masks++;
            this.masksTaken++;
        };
        FW.removeLoading = () => this.masks--;
    }

    static async start(components: Components, width?: number, height?: number): Promise<TestScreens> {
        const files = pack(components);
        resources.open({
            base: '',
            read: async (address) => {
                const file = files[decodeURI(address)];
                return file ? new Response(JSON.stringify(file)) : new Response('', { status: 404 });
            },
        });
        const screens = new TestScreens(await TestStage.start(width, height));
        await FrameworkInit.initFgui();
        return screens;
    }

    /** Ends all screens; the next test begins with none. */
    stop(): void {
        UIMgr.instance.destroy();
    }

    /** Frames, each with time for what waits. */
    async run(frames: number): Promise<void> {
        for (let frame = 0; frame < frames; frame++) {
            this.stage.step(16);
            await new Promise(setImmediate);
        }
    }

    /** Runs until all that was asked for is open or closed. */
    async settle(): Promise<void> {
        do await this.run(2);
        while (UIMgr.instance.isWorking());
    }
}

/** The packed files of the components, each by its path. */
function pack(components: Components): Record<string, unknown> {
    const files: Record<string, unknown> = {};
    const index = {
        itemInfo: { tmUrlName: {} as Record<string, object> },
        pkgInfo: { tmName: {} as Record<string, object> },
    };
    Object.entries(components).forEach(([address, com], at) => {
        const [pkgName, name] = address.slice('ui://'.length).split('/') as [string, string];
        const pkgId = `pkg${String(Object.keys(files).length).padStart(5, '0')}`;
        const pkg = (files[`fgui/${pkgName}.json`] ??= { id: pkgId, name: pkgName, items: [] }) as PackedPackage;
        const id = `item${at}`;
        pkg.items.push({ type: 'component', id, name, com: { as: 'com', w: 750, h: 1334, kids: [], ...com } });
        const used = (com.kids ?? []).flatMap((kid) => (kid.t === 'use' ? [kid.of] : []));
        const need = Object.fromEntries(used.filter((of) => !of.startsWith(`ui://${pkgName}/`)).map((of) => [of, 1]));
        index.itemInfo.tmUrlName[address] = { need };
        index.pkgInfo.tmName[pkgName] = { pkgId: pkg.id };
    });
    files['fguiConfig/fguipkginfo.json'] = index;
    return files;
}
