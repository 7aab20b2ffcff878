/*
 * Shows an item, lets the player set how many to use, and tells what that many bring. The slider,
 * the button and the request are left to PanelItemUseHelper, which reports each new number to
 * showGain.
 */
import { BigNum } from '#libutil/BigNum';
import type { CmdItem } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { PanelItemUseHelper } from './PanelItemUseHelper';

export interface ItemUseParams {
    cmdItem: CmdItem;
    /** How many the slider starts with; otherwise all, as far as that goes at once. */
    useNum?: number;
}

/** Uses as many items of a kind as the player likes. */
export class PanelItemUse extends GamePanel.of('ui://背包/组件_使用道具')<ItemUseParams> {
    static override readonly __cname = 'PanelItemUse';

    override init({ cmdItem, useNum }: ItemUseParams): void {
        const { com } = this;
        const { resId, number } = cmdItem;
        com.tm('com_pub_item').updateByRefId(resId, number);
        com.tm('text_name').text = DI.Ref.getRefNameById(resId);
        const effects = DI.Ref.RefMgritem.getRef('resId', resId)?.effects ?? [];
        // Effects that lack an id or an amount are left out.
        const gains = effects.flatMap(({ resId: id, number: each }) => (id && each ? [{ id, each }] : []));
        // Amounts grow with the number: an effect of 50 used 3 times comes to 150, which shortNum
        // then writes.
        const inWords = (times: number): string =>
            gains.map(({ id, each }) => `${DI.Ref.getRefNameById(id)} +${BigNum.shortNum(each * times)}`).join('、');
        const showGain = (times: number): void => {
            com.tm('text_gain').text = gains.length ? inWords(times) : DI.Ref.getRefDescById(resId);
        };
        // Comes after showGain is defined, since initListen sets the first number at once and so
        // calls it. Without useNum it starts with all that are held, up to the limit.
        new PanelItemUseHelper(this, cmdItem, showGain).initListen(useNum);
        com.toCenter();
    }
}

export const ItemUse = GamePanelProxy.of('ItemUse', PanelItemUse);
