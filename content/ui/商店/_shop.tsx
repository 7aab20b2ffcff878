import type { Address, Element, Picture } from '#tools/ui/markup';
import { besideTabs, Tab, TabGoods } from '../公用0组件/_sideways';

interface ShopOptions {
    src: Picture;
    /** What the shop says to whoever comes in. */
    line: string;
    /** Where things stand on the counter, as a share of its width. */
    focus?: number;
    /** The shop of the auction has whole rows instead. */
    item?: Address;
    children?: Element | Element[];
}

/** A shop: its counter, and below it the goods. */
export const Shop = ({ src, line, focus = 0.76, item, children }: ShopOptions) => (
    <Tab>
        <box self="stretch" h={170} on={besideTabs}>
            <loader src={src} left={0} right={0} top={0} bottom={0} fit="cover" focus={[focus, 0.85]} />
            <text size={28} at={[24, 22]} w={400} wrap outline on={[['手机=横', { at: [24, 14] }]]}>
                {line}
            </text>
            {children}
        </box>
        <TabGoods>
            {item ? (
                <list
                    name="list"
                    item={item}
                    dir="wrap"
                    gap={12}
                    grow={1}
                    self="center"
                    w={666}
                    on={[['手机=横', { w: 1344 }]]}
                />
            ) : (
                <list name="list" item="ui://商店/组件_商店_商品" dir="wrap" gap={12} grow={1} self="stretch" />
            )}
        </TabGoods>
    </Tab>
);

/** How much the player has of what the shop takes, where the bar above doesn't show it. */
export const Coin = ({ icon }: { icon: Picture }) => (
    <row
        bg="pill"
        at={[24, 112]}
        h={40}
        pad={[0, 18, 0, 6]}
        gap={8}
        align="center"
        on={[['手机=横', { at: [24, 66] }]]}
    >
        <image src={icon} w={32} h={32} />
        <text name="text_coin" size={24} color="gold" outline>
            0
        </text>
    </row>
);

/** Everything can be bought again: at midnight, or at once. */
export const Refresh = () => (
    <column right={16} top={18} w={190} gap={14} align="center" on={[['手机=横', { top: 4, gap: 6 }]]}>
        <text name="文本_倒计时" size={24} align="center" self="stretch" outline>
            {'{time}后刷新'}
        </text>
        <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_刷新" title="免费刷新" w={190} />
    </column>
);
