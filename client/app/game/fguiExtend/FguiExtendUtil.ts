import type { Color } from '#platform/ui/color';
import type { Com } from '#platform/ui/Com';
import type { Text } from '#platform/ui/text/Text';

const ENOUGH = '#FFFFFF';
const TOO_LITTLE = '#CB3737';

/** Labels that many widgets have and some lack. */
export const FguiExtendUtil = {
    /** Without a text the label is hidden. */
    setName(com: Com, text?: string | null, color?: Color): void {
        const label = com.tmone<Text | undefined>('text_name');
        if (!label) return;
        label.visible = text !== null && text !== undefined;
        FguiExtendUtil.setNameColor(com, color);
        label.text = text ?? '';
    },

    setNameColor(com: Com, color?: Color): void {
        const label = com.tmone<Text | undefined>('text_name');
        if (label && color) label.color = color;
    },

    /** An amount, in red when it is more than the player has. */
    setNumText(com: Com, enough: boolean, n: number | string): void {
        const label = com.tmone<Text | undefined>('text_num');
        if (!label) return;
        label.color = enough ? ENOUGH : TOO_LITTLE;
        label.text = String(n);
    },
};
