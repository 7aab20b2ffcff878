// The enemy who waits in a mode.
export default (
    <com w={140} h={140} opaque={false}>
        <loader name="img_enemy" at={[0, 0]} w={140} h={140} />
    </com>
);
