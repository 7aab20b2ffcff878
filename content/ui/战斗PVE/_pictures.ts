import { goods } from '#content/art/goods';
import { resized } from '#content/art/resized';
import { gun, gunBarrels, gunFire, mount, shell, turntable } from '#content/art/battle/gun';
import { lettering, numerals } from '#content/art/lettering';
import type { Pictures } from '#tools/ui/drawing';

export default {
    机枪: gun,
    机枪_枪管: gunBarrels,
    机枪_枪火: gunFire,
    机枪_座: mount,
    机枪_转盘: turntable,
    弹壳: shell,
    功能_自动: () => resized(goods({ kind: 'thing', icon: 'autogun', color: '#8fa06a' }), 88),
    关卡: () => numerals('0123456789', { size: 44, color: '#ffc45a' }),
    守住了: () => lettering('守住了', { size: 96, color: '#ffb52e', lean: 0.08 }),
    防线失守: () => lettering('防线失守', { size: 84, color: '#9aa6b2', lean: 0.08 }),
} satisfies Pictures;
