import type { Element } from '#tools/ui/markup';

const LEFT = 6;
const WIDTH = 98;

export const BAR_HEIGHT = 122;
/** Of the button that changes the map: it stands out above the bar, and other strips end beside it. */
export const GATE_WIDTH = 148;

/** The buttons of the bottom bar from left to right, with what stands on them. */
const FUNCTIONS = { 英雄: '英雄', 背包: '背包', 阵营: '阵营', 宝箱: '宝箱', 征战: '征战', 副本: '防线' };

/** Some come with their features. */
const YET = ['有', '无'];
export const BAR_PAGES = { 英雄: YET, 背包: YET, 阵营: YET, 宝箱: YET, 征战: YET };

/** The places of the buttons that are there, in the bar and in the counters that are drawn over it. */
export const barOf = (cell: (name: string, title: string) => Element | false) => (
    <row left={LEFT} bottom={0}>
        {Object.entries(FUNCTIONS).map(([name, title]) => (
            <box w={WIDTH} h={BAR_HEIGHT} when={name in BAR_PAGES ? `${name}=有` : undefined}>
                {cell(name, title)}
            </box>
        ))}
    </row>
);
