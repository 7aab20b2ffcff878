import { decimal, int, table } from '#tools/ref/table';

/** The levels of the gun at the defence line. */
export default table({
    key: ['level'],
    columns: {
        level: int,
        /** Gold that must have been earned. */
        goldCollect: decimal,
        hurt: int,
        /** Gold. */
        consume: decimal,
    },
    rows: [
        // The tutorial leads to the second level before anything has been earned.
        { level: 1, goldCollect: '0', hurt: 2, consume: '0' },
        { level: 2, goldCollect: '0', hurt: 10, consume: '2000' },
        { level: 3, goldCollect: '50000', hurt: 30, consume: '4571' },
        { level: 4, goldCollect: '500000', hurt: 60, consume: '7876' },
        { level: 5, goldCollect: '1500000', hurt: 108, consume: '12124' },
        { level: 6, goldCollect: '50000000', hurt: 150, consume: '17584' },
        { level: 7, goldCollect: '500000000', hurt: 200, consume: '24602' },
        { level: 8, goldCollect: '2000000000', hurt: 250, consume: '33622' },
        { level: 9, goldCollect: '10000000000', hurt: 300, consume: '45215' },
        { level: 10, goldCollect: '30000000000', hurt: 350, consume: '60115' },
        { level: 11, goldCollect: '50000000000', hurt: 400, consume: '79265' },
        { level: 12, goldCollect: '70000000000', hurt: 450, consume: '103877' },
        { level: 13, goldCollect: '90000000000', hurt: 500, consume: '135509' },
        { level: 14, goldCollect: '110000000000', hurt: 550, consume: '176163' },
        { level: 15, goldCollect: '130000000000', hurt: 600, consume: '221823' },
        { level: 16, goldCollect: '150000000000', hurt: 650, consume: '272043' },
        { level: 17, goldCollect: '170000000000', hurt: 700, consume: '327283' },
        { level: 18, goldCollect: '190000000000', hurt: 750, consume: '388043' },
        { level: 19, goldCollect: '210000000000', hurt: 800, consume: '454883' },
        { level: 20, goldCollect: '230000000000', hurt: 850, consume: '528403' },
    ],
});
