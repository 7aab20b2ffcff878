export default (
    <com w={660} h={60} bg="inset" dir="row" pad={[0, 16, 0, 16]} gap={12} align="center">
        <text name="gm" size={20} w={330} color="gold">
            add 7 10000
        </text>
        <text name="desc" size={20} grow={1} color="text">
            美元
        </text>
    </com>
);
