// The headline of a part of a screen.
export default (
    <com w={702} h={44} bg="title" dir="row" pad={[0, 16, 0, 20]} align="center" opaque={false}>
        <text name="title" size={24} color="gold" grow={1}>
            标题
        </text>
    </com>
);
