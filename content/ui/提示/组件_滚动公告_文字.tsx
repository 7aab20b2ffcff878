export default (
    <com w={751} h={44} opaque={false}>
        <text name="text" size={24} color="gold" outline at={[750, 6]}>
            公告
        </text>
    </com>
);
