import { band } from '#content/art/battle/banner';
import { star } from '#content/art/battle/light';
import { lettering, numerals } from '#content/art/lettering';
import { cloth } from '#content/art/scene/results';
import type { Pictures } from '#tools/ui/drawing';

const NUMBERS = '0123456789+-';
const word =
    (text: string, color: string, size = 34) =>
    () =>
        lettering(text, { size, color, lean: 0.12 });

export default {
    横幅_左: band('#d9862c', true),
    横幅_右: band('#5f86b4', false),
    伤害: () => numerals(NUMBERS, { size: 44, color: '#f2542e', lean: 0.08 }),
    恢复: () => numerals(NUMBERS, { size: 44, color: '#4fc96a', lean: 0.08 }),
    暴击: word('暴击', '#ffb52e', 40),
    格挡: word('格挡', '#8fb4d8'),
    闪避: word('闪避', '#d8dde2', 38),
    抵挡: word('抵挡', '#5fc4ff', 38),
    旗: cloth,
    光芒: star('#ffc45a', 26, 8, 520),
    胜利: word('胜利', '#ffb52e', 132),
    失败: word('失败', '#8d9aa8', 132),
    结束: word('战斗结束', '#c9d2da', 84),
} satisfies Pictures;
