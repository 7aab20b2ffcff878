import type { RefBase } from '#app/generated/refGen/RefBase';

/** Diamonds for so many draws at once: five cost half of what ten do. */
export function drawPrice(count: 1 | 5 | 10, { RefMgrshopConfig }: RefBase): number {
    if (count === 1) return RefMgrshopConfig.getRef('key', 'buyOneConsume').value;
    return (count / 10) * RefMgrshopConfig.getRef('key', 'buyTenConsume').value;
}
