import type { Com } from '#platform/ui/Com';

/** The bar below all three screens: six rounds of groups, the last eight, and the hall. */
export type RoundBar = Com<'ui://王者争霸/组件_争霸_轮次'>;
export const [EIGHT, HALL] = [6, 7];

export function bindRounds(bar: RoundBar, view: object, seeLevel: (tab: number) => void): void {
    for (let tab = 0; tab <= HALL; tab++) bar.tm(`按钮_${tab}`).setClick(() => seeLevel(tab), view);
}

export const selectRound = (bar: RoundBar, tab: number): void => bar.setSelectedIndex('轮次', Math.min(tab, HALL));
