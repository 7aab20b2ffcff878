export default (
    <com h={48} dir="row" gap={4} align="center" opaque={false}>
        <image src="ui://公用0/图标_钻石" w={44} h={44} />
        <text name="text_cost" size={36} color="gold" outline>
            100
        </text>
    </com>
);
