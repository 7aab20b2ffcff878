/*
 * Runs a queue of news through two rows as a chain of timed steps. `popInfoList` plays the
 * transition for the current step, and its callback picks the next step through `next` or
 * `joinOr`, until the index passes the end of the list and `end` clears everything. The list is
 * the caller's own array, read afresh at every step, so news pushed during the run is picked up.
 */
import type { ToolSet } from '#framework/base/ToolSet';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { News } from './NewsQueue';

/** The next step of the display. */
enum Step {
    rowIn,
    rowOut,
    secondRowIn,
    /**
     * With news A, B and C the steps run `rowIn` (A), `secondRowIn` (B), `rowsUp`, `secondRowIn`
     * (C), `rowsUp`, `rowOut`.
     */
    rowsUp,
}

/** So long rows can be read. */
const STAY = 4000;

/** Shows news one after the other: a row slides in, another joins it below, both move up, the last one leaves. */
export class NewsRows {
    private _showingPopInfoIndex = 0;
    private _nextPopType = Step.rowIn;
    private _startPop = false;

    constructor(
        private readonly com: Com<'ui://主界面/组件_新闻'>,
        private readonly toolSet: ToolSet,
        private readonly _listPopInfos: News[],
    ) {}

    get isRunning(): boolean {
        return this._startPop;
    }
    /** Rows that the player sees or has seen. */
    get shown(): number {
        return this._startPop ? this._showingPopInfoIndex + 1 : 0;
    }

    runDelayPop(): void {
        // A second call during a run would start another chain on the same index and step.
        if (this._startPop) return;
        this._startPop = true;
        this.popInfoList();
    }

    private popInfoList(): void {
        const { com, _listPopInfos: news } = this;
        const shown = news[this._showingPopInfoIndex];
        if (!shown) return this.end();
        const before = news[this._showingPopInfoIndex - 1];
        if (this._nextPopType === Step.rowIn) {
            this.fill('info1', shown);
            com.tmt('t0').play(() => this.joinOr(Step.rowOut, STAY), 1, this);
        } else if (this._nextPopType === Step.rowOut) {
            // Somebody may have come while the row could be read: he joins it.
            if (news[this._showingPopInfoIndex + 1]) return this.joinOr(Step.rowOut, 0);
            com.tmt('t1').play(
                () => {
                    // The index now points past the row that left: news that came during `t1`
                    // starts again with `rowIn`, otherwise `popInfoList` finds nothing and ends
                    // the run.
                    this._showingPopInfoIndex++;
                    this.next(Step.rowIn, 0);
                },
                1,
                this,
            );
        } else if (this._nextPopType === Step.secondRowIn) {
            com.tmt('t3').reset();
            com.tmt('t0').finish();
            // `before` exists here, since `joinOr` has raised the index to at least 1 on the only
            // way to this step.
            this.fill('info1', before!);
            this.fill('info2', shown);
            com.tmt('t2').play(() => this.next(Step.rowsUp, news[this._showingPopInfoIndex + 1] ? 0 : STAY), 1, this);
        } else com.tmt('t3').play(() => this.rowsAreUp(shown), 1, this);
    }

    private rowsAreUp(shown: News): void {
        if (this._listPopInfos[this._showingPopInfoIndex + 1]) return this.joinOr(Step.rowOut, 0);
        this.com.tmt('t3').reset();
        this.com.tm('info2').visible = false;
        // With nothing more to come, the lower news changes over to `info1`, because `rowOut`
        // plays with that row alone. It has had its stay before `rowsUp`, hence no delay.
        this.fill('info1', shown);
        this.com.tmt('t0').finish();
        this.next(Step.rowOut, 0);
    }

    /** Another row comes in below, if there is one. */
    private joinOr(step: Step, delay: number): void {
        if (!this._listPopInfos[this._showingPopInfoIndex + 1]) return this.next(step, delay);
        this._showingPopInfoIndex++;
        this.next(Step.secondRowIn, 0);
    }

    private next(step: Step, delay: number): void {
        this._nextPopType = step;
        if (delay) this.toolSet.addDelay(delay, this.popInfoList, this);
        else this.popInfoList();
    }

    private end(): void {
        // Empties the caller's array in place; a new array would cut the link to whoever adds
        // news.
        this._listPopInfos.length = 0;
        this._showingPopInfoIndex = 0;
        this._startPop = false;
        this._nextPopType = Step.rowIn;
        for (const name of ['info1', 'info2'] as const) this.com.tm(name).visible = false;
    }

    private fill(name: 'info1' | 'info2', { text, isGood, cityId }: News): void {
        const row = this.com.tm(name);
        row.visible = true;
        row.setSelectedPage('消息', isGood ? '好' : '坏');
        row.tm('text').text = text;
        row.tm('btn_goto').setClick(() => DI.ModelMgr.ModelChat.onClickCityLink(cityId), this);
    }
}
