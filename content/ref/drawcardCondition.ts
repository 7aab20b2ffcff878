import { int, table } from '#tools/ref/table';
import { pods } from './_recruits';

/** What sleep pods ask for before they open. The first ones ask for nothing. */
export default table({
    key: ['times'],
    columns: {
        /** The pod, by its place among all, from 1. */
        times: int,
        /** 1: a section of the defence line. */
        type: int,
        value: int,
    },
    standsFor: 'nothing',
    rows: pods.flatMap(({ section }, i) => (section ? [{ times: i + 1, type: 1, value: section }] : [])),
});
