import { DI } from '#app/controller/DI';
import { ScriptObject } from '#framework/base/ScriptObject';
import { ToolSet } from '#framework/base/ToolSet';
import { FW } from '#framework/FW';
import { fitToClearPlace, layOut, sizeOfBars } from '#framework/layer/stagePlaces';
import { UIMgr } from '#framework/layer/UIMgr';
import { UIOrder } from '#framework/layer/UIOrder';
import { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import type { Text } from '#platform/ui/text/Text';
import { Tween, tween } from '#platform/ui/tween';

/** How far beside the line a text begins and ends. */
const BESIDE = 50;
/** Pixels of text in a second. */
const SPEED = 60;
const REPEAT = 10 * 60_000;

/** The line on which announcements run: each as soon as it comes, and all of them again from time to time. */
export class ViewScrollNotice extends ScriptObject {
    static override readonly __cname = 'ViewScrollNotice';

    private readonly _toolSet = new ToolSet();
    private readonly _textCom: Text;
    private readonly _textX: number;
    private _tlNotice: string[] = [];
    /** Those that come again; new ones go first. */
    private _tlTimeNotice: string[] = [];
    private _isScroll = false;

    constructor(private readonly _com: Com) {
        super();
        this._textCom = _com.tm('list').itemOf(0)!.tm('text');
        this._textX = this._textCom.x;
        _com.visible = false;
        _com.sortingOrder = UIOrder.Notice;
        _com.toParent(Stage.current.root);
        FW.FWEvent.setViewResizeEvent(this, this.onViewResize);
        this.onViewResize();
    }

    get isSeen(): boolean {
        return this._com.visible;
    }

    /** From now on these are the announcements. */
    setNotices(texts: readonly string[]): void {
        this.clearAllNotice();
        this._toolSet.removeAllTimer();
        this._toolSet.addTimer(REPEAT, () => {
            this._tlTimeNotice = [...texts];
            this.checkNotice();
        });
        this._tlNotice = [...texts];
        this.checkNotice();
    }

    /** Lets the next one run, unless one does. */
    checkNotice(): void {
        if (this._isScroll) return;
        const next = this._tlNotice.shift() ?? this._tlTimeNotice.shift();
        if (next === undefined) this._com.visible = false;
        else this.startScrollNotice(next);
    }

    /** Lets one text run across the line; the line rests for `pause` milliseconds afterwards. Answers how many seconds it runs. */
    startScrollNotice(text: string, pause = 1000): number {
        const { _textCom } = this;
        this.stop();
        this._isScroll = true;
        _textCom.text = text.replaceAll('<ps>', '\u00a0\u00a0').replace(/<br\/>|\r?\n/g, '\u00a0');
        _textCom.setPosition(this._textX + BESIDE, (_textCom.parent!.height - _textCom.height) / 2);
        const way = Math.ceil(_textCom.width) + BESIDE;
        const waitOrRun = (): void => {
            this._com.visible = this.isMapFree;
            run.timeScale = this._com.visible ? 1 : 0;
        };
        const run = tween(_textCom, { x: -way }, (way / SPEED) * 1000, {
            ease: 'linear',
            onUpdate: waitOrRun,
            onEnd: () => this._toolSet.addDelay(pause, this.endScrollNotice, this),
        });
        waitOrRun();
        return way / SPEED;
    }

    /** Over a fight, an open window or a selected building an announcement would hide what the player looks at. */
    private get isMapFree(): boolean {
        const isFight = UIMgr.instance.checkProxyByName('BattlePVE');
        const { isVisibleExcludeFull } = DI.CtrlMgr.CtrlMainUI.mainUIBottom;
        return isVisibleExcludeFull && !isFight && !UIMgr.instance.getRunningByNotRedsident();
    }

    endScrollNotice(): void {
        this.stop();
        this.checkNotice();
    }

    private stop(): void {
        Tween.stopAll(this._textCom);
        this._toolSet.removeAllDelay();
        this._isScroll = false;
    }

    // ---- clearing

    clearNotice(): void {
        this._tlNotice = [];
        this.hide();
    }
    clearTimeNotice(): void {
        this.justClearTimeNotice();
        this.hide();
    }
    /** What runs goes on. */
    justClearTimeNotice(): void {
        this._tlTimeNotice = [];
    }
    clearAllNotice(): void {
        this.justClearTimeNotice();
        this.clearNotice();
    }
    private hide(): void {
        this.stop();
        this._com.visible = false;
    }

    onViewResize(): void {
        layOut(this._com, Stage.current.width > Stage.current.height);
        fitToClearPlace(this._com, sizeOfBars());
    }

    override destroy(): void {
        super.destroy();
        this._toolSet.destroy();
        FW.FairyMgr.deleteObject(this._com);
    }
}
