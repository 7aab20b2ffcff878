import { FW } from '#framework/FW';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { AnswerLayer } from '#app/game/uiBase/AnswerLayer';

type Callback = (...args: any[]) => void;

/** A question, or a notice. Only the text must be given. */
export interface TipParams {
    tip: string;
    title?: string;
    /** The text has colours. */
    isRich?: boolean;
    /** With a button for "no". */
    isDouble?: boolean;
    btn1Text?: string;
    btn2Text?: string;
    showCheckBox?: boolean;
    isCheck?: boolean;
    checkBoxText?: string;
    /** "No", called only with its caller. */
    leftCallbackCaller?: object;
    leftCallback?: Callback;
    /** "Yes". */
    rightCallbackCaller?: object;
    rightCallback?: Callback;
    rightcallbackParam?: readonly unknown[];
}

export class ProxyTip extends GameLayerProxy<TipParams> {
    static override readonly __cname: string = 'ProxyTip';
    getUIClass(): new () => LayerTip {
        return LayerTip;
    }
}

/** Asks the player, or tells him something that he has to confirm. Dialogs with more to show derive from it. */
export class LayerTip extends AnswerLayer.of('ui://提示/组件_通用提示弹窗')<TipParams> {
    static override readonly __cname: string = 'LayerTip';
    /** Whether the question of the last check box is to be asked again. */
    static _showTip = true;
    private params!: TipParams;

    override init(params: TipParams): void {
        this.params = params;
        const { com } = this;
        const { tip, title = FW.G_W('提示'), btn1Text = FW.G_W('取消'), btn2Text = FW.G_W('确定') } = params;
        com.tm('com_pub').title = title;
        com.tm('按钮_取消').title = btn1Text;
        com.tm('按钮_确定').title = btn2Text;
        com.setSelectedPage('按钮类型', params.isDouble ? '双按钮' : '单按钮');
        com.setSelectedPage('文本类型', params.isRich ? '富文本' : '文本');
        com.tm('文本_内容').text = params.isRich ? '' : tip;
        com.tm('富文本_内容').text = params.isRich ? tip : '';
        this.initCheckBox(params);
        com.toCenter();

        com.tm('com_pub.btn_close').setClick(this.refuse, this);
        com.tm('按钮_取消').setClick(this.refuse, this);
        com.tm('按钮_确定').setClick(this.confirm, this);
    }

    private refuse(): void {
        const { leftCallback, leftCallbackCaller } = this.params;
        this.answer(() => leftCallbackCaller && leftCallback?.call(leftCallbackCaller));
    }
    private confirm(): void {
        const { rightCallback, rightCallbackCaller, rightcallbackParam = [] } = this.params;
        this.answer(() => rightCallback?.apply(rightCallbackCaller, [...rightcallbackParam]));
    }

    private initCheckBox({ showCheckBox, isCheck = false, checkBoxText = FW.G_W('不再提示') }: TipParams): void {
        const { com } = this;
        com.setSelectedPage('不再提示', showCheckBox ? '是' : '否');
        if (!showCheckBox) return;
        com.tm('文本_不再提示').text = checkBoxText;
        const box = com.tm('按钮_勾选');
        box.selected = isCheck;
        LayerTip._showTip = !isCheck;
        box.setOn('change', () => {
            LayerTip._showTip = !box.selected;
        });
    }
}
