import { readFileSync } from 'node:fs';
import { expect, inject, onTestFinished, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { LayerBountyMain } from '#app/game/ctrl/bounty/LayerBountyMain';
import { LayerLogin } from '#app/game/ctrl/login/LayerLogin';
import { Clock } from '#framework/base/Clock';
import { Timer } from '#framework/base/Timer';
import { UpdateClass } from '#framework/base/UpdateClass';
import { EventProxy } from '#framework/event/EventProxy';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { UIMgrConfig } from '#framework/layer/UIMgrConfig';
import { UIProxyMgr } from '#framework/layer/UIProxyMgr';
import { Log } from '#framework/log/Log';
import { decode, messageName } from '#framework/net/codec';
import { Http } from '#framework/net/Http';
import { NetSocket } from '#framework/net/NetSocket';
import { Pool } from '#framework/pool/Pool';
import { RefUtil } from '#framework/ref/RefUtil';
import { AppMain } from '#main/AppMain';
import { bundles } from '#main/bundles';
import { resources } from '#platform/assets/Resources';
import { headlessHost } from '#platform/stage/headlessHost';
import { Stage } from '#platform/stage/Stage';
import { frameBudget } from '#platform/stage/frameBudget';
import { storage } from '#platform/storage/Storage';
import { hooks } from '#platform/ui/hooks';
import { movingCount } from '#platform/ui/moving';
import { Com } from '#platform/ui/Com';
import { Obj } from '#platform/ui/Obj';
import { Text } from '#platform/ui/text/Text';
import { backstage } from '#server/backstage';
import { seen, SYNCED } from '#server/changes';
import type { Profile } from '#server/profiles';
import { TestWorld } from '#server/testing/TestWorld';
import type { Turn } from '#server/Turn';
import { TestScreen } from './TestScreen';

const FRAME = 16;
/** Milliseconds of real time after which nothing will come any more. */
const PATIENCE = 30_000;
/** Milliseconds within which tips have floated by. */
const LAST_TIPS = 3000;
/** Milliseconds until everything lies where it belongs on a phone that was turned. */
const TURNING = 600;

// The first test of a file waits for the program to start.
vi.setConfig({ testTimeout: 4 * PATIENCE, hookTimeout: 4 * PATIENCE });

/**
 * The whole client without a screen, and a server of its own in the same process. Time stands still until `run`.
 * When the test ends the player leaves, and whatever the game has left behind or complained of then fails the test.
 */
export class TestGame {
    private static game: TestGame | undefined;
    /** The test whose player can't leave any more. */
    private static stuckSince: string | undefined;

    world = new TestWorld();
    /** The web services around the world. */
    private serve = backstage(this.world.game);
    private now = Date.UTC(2026, 0, 5, 4);
    private masks = 0;
    /** Errors, and warnings of the UI kit. */
    private readonly complaints: string[] = [];
    /** What the device keeps for its player. */
    readonly kept = new Map<string, string>();
    /** What is there when nobody plays. */
    private atRest: object | undefined;

    private constructor(readonly stage: Stage) {}

    /** The game at its login. The program starts once; later tests, of other files too, go on with it in a new world. */
    static async start(): Promise<TestGame> {
        const problem = inject('contentProblem') || TestGame.stuckSince;
        if (problem) throw new Error(problem);
        TestGame.game ??= new TestGame(await Stage.start(headlessHost()));
        await TestGame.game.beginTest();
        return TestGame.game;
    }

    /** A player in the game, with a role of that profile, changed as the test likes. */
    static async enter(profile: Profile = 'city', prepare?: (turn: Turn) => void): Promise<TestGame> {
        const game = await TestGame.start();
        await game.play(profile, prepare);
        return game;
    }

    /** Leads a player from the login into the game. */
    async play(profile: Profile, prepare?: (turn: Turn) => void): Promise<void> {
        const player = await this.world.enter(profile, prepare);
        const userType = DI.SDKMgr.getSDK().getUserType();
        const { code, token, time } = await this.world.account(player, userType);
        const account = { openId: code, token, loginToken: token, timeStamp: time, userType };
        DI.ModelMgr.ModelAccount.setUserInfo(account);
        DI.GameStateMgr.swtichToRunning();
        await this.until(() => DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish);
    }

    /** Lets time go by, for the game and for its server. */
    async run(ms: number): Promise<void> {
        for (let left = ms; left > 0; left -= FRAME) {
            const frame = Math.min(FRAME, left);
            this.now += frame;
            this.stage.step(frame);
            await this.world.pass(frame);
        }
    }

    /** The player turns his phone, or holds another; without a size it is an upright one again. */
    async hold(...phone: Parameters<typeof headlessHost>): Promise<void> {
        this.turn(...phone);
        await this.run(TURNING);
    }
    private turn(...phone: Parameters<typeof headlessHost>): void {
        this.stage.host.size = headlessHost(...phone).size;
        this.stage.resize();
    }

    /** Runs until the condition holds. */
    async until(condition: () => unknown): Promise<void> {
        const end = performance.now() + PATIENCE;
        while (!condition()) {
            if (performance.now() > end)
                throw new Error([`waited in vain for ${String(condition)}`, ...this.complaints].join('\n'));
            await this.run(FRAME);
        }
    }

    /** The server carries out the next request of that name, but its answer is lost, and the connection with it. */
    loseAnswer(name: string): void {
        const { game } = this.world;
        const { receive } = game;
        game.receive = (session, bytes) => {
            const isIt = messageName(decode('ClientCmdData', bytes).messageId) === `Cmd${name}RspMsg`;
            if (isIt) session.send = () => {};
            receive.call(game, session, bytes);
            if (!isIt) return;
            game.receive = receive;
            session.close();
        };
    }

    /** What happens meanwhile the player isn't told: his line is dead, and then a new one is found. */
    async miss(what: () => unknown): Promise<void> {
        const { id } = DI.CacheMgr.getCmdRole()!;
        const lines = [...this.world.game.sessions].filter(({ roleId }) => roleId === id);
        for (const line of lines) line.send = () => {};
        await what();
        for (const line of lines) line.close();
        await this.run(FRAME);
        await this.until(() => !DI.Net.netSocket.isLost);
    }

    /** Nothing runs on the device; the server goes on. */
    async sleep(ms: number): Promise<void> {
        this.now += ms;
        await this.world.pass(ms);
    }

    /** Opens a screen by the name of its proxy. */
    async open(name: string, params?: unknown): Promise<TestScreen> {
        const proxy = UIProxyMgr.instance.find(name);
        proxy.load(params);
        await this.until(() => !UIMgr.instance.isWorking() && proxy.ui?.enterFinsh);
        return new TestScreen(this.stage, proxy);
    }

    /** A screen that the game opens by itself, by the name of its proxy. */
    async screen(name: string): Promise<TestScreen> {
        await this.until(() => !UIMgr.instance.isWorking() && UIMgr.instance.getProxyByName(name));
        return new TestScreen(this.stage, UIMgr.instance.getProxyByName(name)!);
    }

    /** The screen on top, whoever has opened it. */
    get top(): TestScreen {
        return new TestScreen(this.stage, UIMgr.instance.getRunningByNotRedsident()!);
    }

    async beginTest(): Promise<void> {
        if (!this.atRest) {
            const log = vi.spyOn(console, 'log').mockImplementation(() => {});
            await this.boot();
            // Some things are made once, for the first player and the first dialog.
            UIMgrConfig.instance.getBackground();
            await this.play('new');
            await this.leave();
            log.mockRestore();
            this.atRest = this.count();
        }
        this.world = new TestWorld();
        this.serve = backstage(this.world.game);
        this.forget();
        onTestFinished(() => this.finish());
    }

    /** What the device keeps, and what the program remembers for as long as it runs. */
    private forget(): void {
        this.kept.clear();
        // Tests of the login turn it on again.
        LayerLogin.FirstOpen = false;
        LayerBountyMain.lastPageTab = null;
        DI.ModelMgr.ModelRole.showDiamondTips = true;
        DI.ModelMgr.ModelCanlendar.popOnce = true;
        void DI.CtrlMgr.getCtrlTournament((tournament) => void (tournament.isJumpView = true));
    }

    private async boot(): Promise<void> {
        Log.inst.log = () => {};
        // Tests count frames, however slow the machine is.
        frameBudget.slowness = 0;
        // No spies: those are restored after each test.
        console.error = (...what) => this.complaints.push(what.join(' '));
        storage.read = (key) => this.kept.get(key);
        storage.write = (key, text) => void this.kept.set(key, text);
        storage.remove = (key) => void this.kept.delete(key);
        this.noticeMissingTables();
        Clock.now = () => this.now;
        NetSocket.connect = () => this.world.connect();
        Http.request = async (address, { form = {} } = {}) => {
            const [path, query] = address.split('?') as [string, string?];
            const texts = Object.entries(form).map(([name, value]) => [name, String(value)]);
            const fields = [...new URLSearchParams(query), ...texts];
            const reply = await this.serve(`/${path}`, Object.fromEntries(fields));
            return reply ?? Promise.reject(new Error(`no service at ${address}`));
        };
        resources.open({ base: 'build/resources/', read: async (address) => read(decodeURI(address)) });
        // Reading the code takes as long as a busy machine likes: that is no waiting in vain.
        // Later bundles build on earlier ones.
        for (const load of Object.values(bundles)) await load();
        const main = new AppMain(this.stage);
        main.onLoad();
        main.start();
        await this.until(() => DI.GameStateMgr?.getRunning()?.className === 'GameStateLogin');
        hooks.warn = (...what) => this.complaints.push(what.join(' '));
        const { showLoading, removeLoading } = FW;
        FW.showLoading = () => {
            this.masks++;
            showLoading();
        };
        FW.removeLoading = () => {
            this.masks--;
            removeLoading();
        };
    }

    /** A table that is read before it has arrived leaves nothing but a blank. */
    private noticeMissingTables(): void {
        const { getAssetData } = RefUtil.prototype;
        const { complaints } = this;
        RefUtil.prototype.getAssetData = function (name) {
            const rows = getAssetData.call(this, name);
            if (!rows) complaints.push(`the table ${name} is read before anybody has loaded it`);
            return rows;
        };
    }

    /** Runs as long as the work takes. */
    async while(work: Promise<unknown>): Promise<void> {
        let isDone = false;
        void work.finally(() => (isDone = true));
        await this.until(() => isDone);
    }

    private async leave(): Promise<void> {
        DI.GameStateMgr.switchToLogin();
        await this.until(() => DI.GameStateMgr.getRunning()?.className === 'GameStateLogin');
        await this.run(LAST_TIPS);
    }

    private async finish(): Promise<void> {
        this.world.lateness = 0;
        this.turn();
        await this.run(FRAME);
        this.noticeBlanks(this.stage.root);
        try {
            this.compareRecords();
        } finally {
            await this.leaveForGood();
        }
    }

    /** Texts that layouts leave to code, and code has forgotten. */
    private noticeBlanks(com: Com): void {
        for (let i = 0; i < com.numChildren; i++) {
            const child = com.getChildAt(i)!;
            if (!child.shown) continue;
            if (child instanceof Com) this.noticeBlanks(child);
            else if (child instanceof Text && child.isUnfilled)
                this.complaints.push(`nothing fills the text "${child.name}" of ${com.url}; \`fixed\` keeps its words`);
        }
    }

    /** The player leaves all as he found it. */
    private async leaveForGood(): Promise<void> {
        const { currentTestName, testPath } = expect.getState();
        TestGame.stuckSince = `the game never came back from "${currentTestName}" in ${testPath}`;
        await this.leave();
        TestGame.stuckSince = undefined;
        const before = this.atRest;
        // The next test answers only for itself.
        this.atRest = this.count();
        expect(this.complaints.splice(0)).toEqual([]);
        expect(this.atRest).toEqual(before);
        this.world.check();
    }

    /** The client's copy of the records is what the server holds. */
    private compareRecords(): void {
        const { game } = this.world;
        const roleId = [...game.sessions].find(({ known }) => known)?.roleId;
        if (!roleId || roleId !== DI.CacheMgr.getCmdRole()?.id) return;
        for (const type of SYNCED) {
            const records = { ...DI.CacheMgr.cacheDictionary.get(type)!.records.dict };
            expect({ [type]: records }).toEqual({ [type]: seen(game.state, roleId, type) });
        }
    }

    private count(): object {
        // What waits for its next use isn't left behind.
        Pool.clearAllPool();
        return {
            objects: Obj.alive,
            moving: movingCount(),
            beats: UpdateClass.pool.getUseCount(),
            listeners: EventProxy.alive,
            timers: Timer.pool.getUseCount(),
            masks: this.masks,
        };
    }
}

function read(path: string): Response {
    try {
        return new Response(readFileSync(path));
    } catch {
        return new Response(null, { status: 404, statusText: 'no such file' });
    }
}
