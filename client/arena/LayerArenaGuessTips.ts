import type { Text } from '#platform/ui/text/Text';
import { DI } from '#app/controller/DI';
import { LayerTip, ProxyTip, type TipParams } from '#app/game/ctrl/tip/LayerTip';

/** Asks whether the player is sure of his dark horse, and tells what a right guess brings. */
export class LayerArenaGuessTips extends LayerTip {
    static override readonly __cname = 'LayerArenaGuessTips';
    static override readonly layout = 'ui://擂台/组件_擂台_竞猜';

    override init(params: TipParams): void {
        super.init(params);
        const { value } = DI.Ref.RefMgrarenaConfig.getRef('key', 'guessAward');
        this.com.tmone<Text>('文本_奖励数量').text = String(value);
    }
}

export class ArenaGuessTips extends ProxyTip {
    static override readonly __cname = 'ArenaGuessTips';
    override getUIClass() {
        return LayerArenaGuessTips;
    }
}
