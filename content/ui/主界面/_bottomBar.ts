const LEFT = 6;
const WIDTH = 98;

export const BAR_HEIGHT = 122;
/** Of the button that changes the map: it stands out above the bar, and other strips end beside it. */
export const GATE_WIDTH = 148;

/** The buttons of the bottom bar from left to right, with what stands on them. */
export const FUNCTIONS = { 英雄: '英雄', 背包: '背包', 阵营: '阵营', 宝箱: '宝箱', 征战: '征战', 副本: '防线' };

/** Where a button stands, in the bar and in the counters that are drawn over it. */
export const placeOf = (name: string) => ({
    left: LEFT + WIDTH * Object.keys(FUNCTIONS).indexOf(name),
    bottom: 0,
    w: WIDTH,
    h: BAR_HEIGHT,
});
