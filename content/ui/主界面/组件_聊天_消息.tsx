// Who said what, on one line.
export default (
    <com w={538} h={28} dir="row" gap={6} align="center" opaque={false}>
        <text name="文本_频道" size={24} color="gold" outline />
        <text name="文本_消息" size={24} color="white" rich cut outline grow={1} />
    </com>
);
