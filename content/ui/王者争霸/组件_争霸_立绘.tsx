// A hero's upper half.
export default (
    <com w={214} h={236} opaque={false}>
        <loader name="hero_icon" fit="cover" at={[0, 0]} w={214} h={236} />
    </com>
);
