import type { Step } from '#platform/ui/packed';
import { building } from './_place';

const { w, h } = building;
const foot: [number, number] = [0.5, 0.8];

const grow = (of: string): Step[] => [
    { of, at: 0, ms: 90, scale: [0.92, 1.1] },
    { of, at: 90, ms: 230, scale: [1.1, 1], ease: 'quadOut' },
];

/** A building with what its stars add, and its smoke. */
export default (
    <com w={w} h={h} pages={{ 解锁: ['是', '否'] }} motions={{ grow: ['图', '星'].flatMap((of) => grow(of)) }}>
        <loader name="图" at={[0, 0]} w={w} h={h} pivot={foot} fit="stretch" on={[['解锁=否', { tint: 0x7d8894 }]]} />
        <loader name="星" at={[0, 0]} w={w} h={h} pivot={foot} fit="stretch" />
        <loader name="动" at={[0, 0]} w={w} h={h} fit="natural" when="解锁=是" keep />
    </com>
);
