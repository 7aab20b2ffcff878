import { int, settings } from '#tools/ref/table';

/** The super fund, in diamonds. */
export default settings({
    buyConsume: [int, 888],
    /** Yuan that must have been paid before it can be bought. */
    buyNeedPayAmount: [int, 680],
    totalValue: [int, 28888],
});
