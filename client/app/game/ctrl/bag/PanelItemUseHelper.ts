import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { GamePanel } from '#app/game/uiBase/GamePanel';
import type { Held } from '#app/game/model/bag/bagRules';

/** The parts that panels for using items have in common. */
type UsePanel = Com<'ui://背包/组件_使用道具' | 'ui://背包/组件_选择宝箱'>;

/** Lets the player say how many items to use, and uses them. The panel closes when the server has answered. */
export class PanelItemUseHelper {
    /** How many are to be used. */
    useNum = 0;

    constructor(
        private readonly panel: GamePanel<any, any>,
        private readonly cmdItem: Held,
        private readonly onChange: (useNum: number) => void,
        /** What the player wants out of a box that lets him choose. */
        private readonly getChosen: () => number | undefined = () => undefined,
    ) {}

    private get com(): UsePanel {
        return this.panel.com as UsePanel;
    }
    private get max(): number {
        const { value: most } = DI.Ref.RefMgrgameConfig.getRef('key', 'bagAutoUseMaxNum');
        return Math.min(this.cmdItem.number, most);
    }

    initListen(useNum = this.cmdItem.number): void {
        const { com, panel } = this;
        com.tm('slider_num').setOn('change', this.onSliderChange, this);
        com.tm('btn_use').setClick(() => void this.use(), panel);
        this.setUseNum(useNum);
    }

    onSliderChange(): void {
        this.setUseNum(this.com.tm('slider_num').value);
    }

    setUseNum(useNum: number): void {
        const { com, max } = this;
        com.tm('slider_num').setRange(0, max, useNum);
        this.useNum = com.tm('slider_num').value;
        com.tm('text_selectnum').setVar('use', this.useNum).setVar('max', max).flushVars();
        com.setSelectedPage('使用', this.useNum > 0 ? '可' : '不可');
        this.onChange(this.useNum);
    }

    private async use(): Promise<void> {
        if (!this.useNum) return;
        await DI.ModelMgr.ModelBag.requestUseItem(this.cmdItem.resId, this.useNum, this.getChosen());
        if (this.panel.isValid) this.panel.unload();
    }
}
