// Who said what, on one line.
export default (
    <com w={526} h={28} dir="row" gap={6} align="center" opaque={false}>
        <text name="文本_频道" size={24} color="gold" />
        <text name="文本_消息" size={24} color="text" rich cut grow={1} />
    </com>
);
