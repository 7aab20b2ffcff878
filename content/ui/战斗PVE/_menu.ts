export const MENU_HEIGHT = 560;
export const BAR_HEIGHT = 122;
export const GATE_WIDTH = 148;
/** The upper edge of the team above the bar. */
export const TEAM_TOP = MENU_HEIGHT - BAR_HEIGHT - 140;

/** The buttons of the bar, with what stands on them. */
export const BUTTONS = {
    英雄: { title: '英雄', icon: '英雄' },
    宝箱: { title: '宝箱', icon: '宝箱' },
    收益: { title: '收益', icon: '征收' },
    自动: { title: '自动', icon: '自动' },
    升级: { title: '机枪', icon: '副本' },
} as const;
