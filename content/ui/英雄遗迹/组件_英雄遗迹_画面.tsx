// Whose traces are found in a stage, and where.
export default (
    <com w={300} h={200} opaque={false}>
        <loader name="icon" at={[0, 0]} w={300} h={200} />
        <loader name="图片_英雄" at={[124, 28]} w={172} h={172} />
    </com>
);
