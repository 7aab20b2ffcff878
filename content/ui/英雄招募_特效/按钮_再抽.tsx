// The same draw once more, and what it costs.
export default (
    <button w={230} h={92} bg="btn-gold" pad={[6, 12, 10, 12]} gap={2} justify="center" align="center">
        <text size={28} outline>
            再抽一次
        </text>
        <row gap={6} align="center">
            <loader name="icon" src="ui://公用0/图标_钻石" w={34} h={34} />
            <text name="title" size={24} outline>
                400
            </text>
        </row>
    </button>
);
