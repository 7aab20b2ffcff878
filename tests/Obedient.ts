import { DI } from '#app/controller/DI';
import { taskToDo } from '#app/game/ctrl/guide/errands';
import { battlefield, isOpen } from '#app/game/ctrl/guide/ScriptBase';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { UIMgr } from '#framework/layer/UIMgr';
import { find } from '#platform/ui/find';
import type { Obj, Point } from '#platform/ui/Obj';
import { pointedAt } from './follow';
import type { TestGame } from './TestGame';

/** Milliseconds between two taps at one place, until the eye has found another, and until something is read. */
const AGAIN = 250;
const SEARCH = 700;
const READING = 1500;
const LOOK = 100;
/** What is so close is the same place. */
const NEAR = 30;
/** For so long he holds a button at most. */
const HOLD = 20_000;
/** He looks on for so long before he taps again. */
const SEEN = 2500;
/** Who sees nothing to do for so long leaves, and comes back when something may have changed. */
const BORED = 20_000;
const AWAY = 5 * 60_000;
const LATER = 60 * 60_000;
/** From the tenth chapter on nobody reminds him of his tasks: then he looks for himself. */
const REMINDED = 9;
/** He believes them so often. */
const MOST_WAYS = 3;
const ENOUGH = 4000;

/** The one for which he can do something, or else the first that waits; 0 when the chapter's own reward does. */
const nextTask = (): number => taskToDo()?.id ?? DI.ModelMgr.ModelChapterTask.nextTask;

/** What a task takes of a player. */
export interface Effort {
    chapter: number;
    task: string;
    taps: number;
    /** The most taps at one place. */
    most: number;
    /** Milliseconds that he plays, and that pass without him because nothing can be done. */
    time: number;
    away: number;
}

/** A player who does what the finger shows and says, and nothing else. He notes what each task takes. */
export class Obedient {
    readonly efforts: Effort[] = [];
    private effort!: Effort;
    private place: Point & { name: string } = { x: 0, y: 0, name: '' };
    /** Taps of this task, by place. */
    private tapsAt = new Map<string, number>();
    /** Since when he has seen nothing to tap. */
    private idleSince = 0;
    /** How often his chapter has sent him for this task. */
    private ways = 0;

    constructor(private readonly game: TestGame) {}

    private get now(): number {
        return this.game.world.game.now;
    }
    private get chapter(): number {
        return DI.ModelMgr.ModelChapterTask.curPieceId;
    }

    async playTo(lastChapter: number): Promise<void> {
        this.idleSince = this.now;
        while (this.chapter <= lastChapter) {
            const { className = '' } = UIMgr.instance.getRunningByNotRedsident() ?? {};
            const isTold = className.startsWith('Guide') || className === 'ProxyRewardGet';
            // While he reads of a reward, the task is still the one before.
            if (!isTold || !this.effort) this.lookAtTask();
            const { now } = this;
            const at = pointedAt(this.game);
            if (at) await this.touch(at, className, isTold ? READING : SEARCH);
            else await this.wait();
            this.effort.time += this.now - now;
            if (this.effort.taps > ENOUGH) throw new Error(`${this.effort.task} never ends`);
        }
    }

    private lookAtTask(): void {
        const { chapter } = this;
        const task = DI.Ref.RefMgrpieceTask.getRef('id', nextTask())?.detail ?? '领取篇章奖励';
        let effort = this.efforts.find((one) => one.chapter === chapter && one.task === task);
        if (!effort) this.efforts.push((effort = { chapter, task, taps: 0, most: 0, time: 0, away: 0 }));
        if (effort !== this.effort) {
            this.tapsAt.clear();
            this.ways = 0;
        }
        this.effort = effort;
    }

    // ---- something is pointed at

    private async touch(at: Point, name: string, pause: number): Promise<void> {
        this.idleSince = this.now;
        if (!this.isThere(at) || name !== this.place.name) {
            await this.game.run(pause);
            // It moves, or somebody speaks.
            const now = pointedAt(this.game);
            this.place = { x: at.x, y: at.y, name };
            if (!now || !this.isThere(now)) return;
        }
        const { touches } = this.game.stage;
        touches.begin(1, at.x, at.y);
        if (this.isToldToHold()) await this.hold();
        touches.end(1, at.x, at.y);
        this.effort.taps++;
        const where = [name, Math.round(at.x / NEAR), Math.round(at.y / NEAR)].join();
        const taps = (this.tapsAt.get(where) ?? 0) + 1;
        this.tapsAt.set(where, taps);
        this.effort.most = Math.max(this.effort.most, taps);
        await this.game.run(AGAIN);
    }

    private isThere({ x, y }: Point): boolean {
        return Math.hypot(x - this.place.x, y - this.place.y) < NEAR;
    }

    private isToldToHold(): boolean {
        const guide = DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.gcom_guide;
        return !!guide?.isPointing && guide.tm('文本_提示').text.includes('按住');
    }

    /** As long as the finger stays there. */
    private async hold(): Promise<void> {
        const end = this.now + HOLD;
        for (let at: Point | undefined = this.place; at && this.isThere(at) && this.now < end;) {
            await this.game.run(LOOK);
            at = pointedAt(this.game);
        }
    }

    // ---- nothing is

    private async wait(): Promise<void> {
        // He looks on while others do what he is after.
        const isFiring = battlefield()?.hud.guide_isAutoGun() && DI.CtrlMgr.CtrlGuide.isGuideRunning();
        if (isOpen('Battle') || isFiring) this.idleSince = this.now;
        await this.game.run(LOOK);
        const idle = this.now - this.idleSince;
        if (isOpen('Battle')) await this.goOn();
        else if (isOpen('MoneyInsufficient')) await this.comeBackRicher();
        else if (idle > BORED || this.ways > MOST_WAYS) await this.leave();
        else if (this.chapter > REMINDED && idle > SEEN) await this.lookForTask();
    }

    /** He has seen enough of a fight. */
    private async goOn(): Promise<void> {
        const fight = UIMgr.instance.getProxyByName('Battle')?.ui?.com;
        const next = fight && find(fight, 'stageCom.uiCom.战斗.按钮_下一战');
        if (!next) return;
        this.tap(next);
        await this.game.run(SEEN);
    }

    private async lookForTask(): Promise<void> {
        if (UIMgr.instance.getRunningByNotRedsident()) return;
        this.ways++;
        this.idleSince = this.now;
        const chapter = await this.game.open('ChapterTask');
        await this.game.run(SEARCH);
        const task = nextTask();
        const status = DI.ModelMgr.ModelChapterTask.getCmdTask(task)?.cmdTaskStatusEnum;
        const row = DI.CtrlMgr.CtrlChapterTask.chapterTask.ui?.guide_taskItemIndex(task) ?? 0;
        const way = status === CmdTaskStatusEnum.TaskStatus_complete ? 'btn_receive' : 'btn_goto';
        this.tap(chapter.at(task ? `task_list.${row + 1}.${way}` : 'btn_receive'));
        await this.game.run(SEARCH);
        this.effort.taps++;
        if (isOpen('ChapterTask') && way === 'btn_goto') await this.leave();
    }

    private tap(target: Obj): void {
        this.game.stage.touches.simulateClick(target);
        this.effort.taps++;
    }

    /** He collects what waits on the roofs, now and after a while. */
    private async comeBackRicher(): Promise<void> {
        await this.leave();
        void DI.ModelMgr.ModelBuilding.buildingCollect(0);
        this.effort.taps++;
        await this.game.run(SEARCH);
    }

    /** Time goes by in which he doesn't play. */
    private async leave(): Promise<void> {
        UIMgr.instance.unLoadAll();
        const pause = this.chapter > REMINDED ? LATER : AWAY;
        await this.game.sleep(pause);
        const away = this.now - this.idleSince;
        this.effort.away += away;
        this.effort.time -= away;
        await this.game.run(SEARCH);
        this.idleSince = this.now;
        this.ways = 0;
    }
}
