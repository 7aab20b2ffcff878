export default (
    <com w={300} h={300}>
        <loader name="icon_hero" at={[0, 0]} w={300} h={300} fit="inside" />
    </com>
);
