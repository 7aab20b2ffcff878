/** What belongs into the places for equipment. */
export const SLOTS = {
    武器: 'icon:ak47',
    载具: 'icon:jeep',
    头盔: 'icon:helmet',
    装甲: 'icon:kevlar-vest',
    徽章: 'icon:medal',
} as const;
