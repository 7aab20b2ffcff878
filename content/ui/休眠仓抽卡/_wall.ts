import { heroes } from '#content/ref/_heroes';

/** Neighbours of the table hang far from each other, however many there are. */
const looks = Object.values(heroes)
    .map(({ look }, i) => ({ look, place: (i * 0.618) % 1 }))
    .toSorted((a, b) => a.place - b.place)
    .map(({ look }) => look);

export const [WIDTH, HEIGHT] = [624, 520];
const columnsFor = (count: number, columns = 1): number =>
    Math.ceil(count / columns) * (WIDTH / columns) > HEIGHT ? columnsFor(count, columns + 1) : columns;
const COLUMNS = columnsFor(looks.length);
export const CELL = Math.floor(WIDTH / COLUMNS);

/** Everybody hangs on the wall once: his picture, and where it hangs. */
export const places = looks.map((look, i) => {
    const row = Math.floor(i / COLUMNS);
    const inRow = Math.min(COLUMNS, looks.length - row * COLUMNS);
    const left = (WIDTH - inRow * CELL) / 2;
    return {
        head: `ui://图标_头像/${look}` as `ui://${string}/${string}`,
        at: [left + (i % COLUMNS) * CELL + 3, row * CELL + 3] as [number, number],
    };
});
