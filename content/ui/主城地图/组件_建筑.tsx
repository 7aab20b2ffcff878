import { building } from './_place';

const { w, h } = building;

/** A building with what its stars add, and its smoke. */
export default (
    <com w={w} h={h} pages={{ 解锁: ['是', '否'] }}>
        <loader name="图" at={[0, 0]} w={w} h={h} fit="stretch" on={[['解锁=否', { tint: 0x7d8894 }]]} />
        <loader name="星" at={[0, 0]} w={w} h={h} fit="stretch" />
        <loader name="动" at={[0, 0]} w={w} h={h} fit="natural" when="解锁=是" keep />
    </com>
);
