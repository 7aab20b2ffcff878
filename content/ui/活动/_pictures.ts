import { goods, type Goods } from '#content/art/goods';
import { resized } from '#content/art/resized';
import { hand, wheel } from '#content/art/scene/wheel';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const thing =
    (icon: string, color: string, kind: Goods['kind'] = 'thing') =>
    (): Drawing =>
        resized(goods({ kind, icon, color }), 72);

/** The signs of the tabs. */
export default {
    转盘: wheel,
    指针: hand,
    图标_活动_末世珍宝: thing('open-treasure-chest', '#f0b43c'),
    图标_活动_累计充值: thing('coins', '#f0b43c'),
    图标_活动_单笔充值: thing('cash', '#7fb45c'),
    图标_活动_连续充值: thing('calendar-half-year', '#e0a23a'),
    图标_活动_自选豪礼: thing('choice', '#c08cf0'),
    图标_活动_限时免单: thing('ticket', '#8fd16a'),
    图标_活动_折扣商店: thing('price-tag', '#e8705c'),
    图标_活动_每日签到: thing('check-mark', '#8fd16a'),
    图标_活动_累计消费: thing('shopping-bag', '#e8705c'),
    图标_活动_钻石补给: thing('cut-diamond', '#e0483a'),
    图标_活动_空降补给: thing('parachute', '#6fb4e8'),
    图标_活动_超级基金: thing('piggy-bank', '#f0b43c'),
    图标_活动_超值月卡: thing('calendar', '#6fb4e8'),
    图标_活动_永久卡: thing('card-ace-hearts', '#e0a23a'),
    图标_活动_周卡: thing('id-card', '#8fd16a'),
    图标_活动_每日礼包: thing('present', '#e8705c'),
    图标_活动_超值礼包: thing('swap-bag', '#c08cf0'),
} satisfies Pictures;
