// A little wider than its line, which therefore cuts off what stands outside.
export default (
    <com w={421} h={48} opaque={false}>
        <text name="text" size={24} color="gold" outline at={[420, 8]}>
            公告
        </text>
    </com>
);
