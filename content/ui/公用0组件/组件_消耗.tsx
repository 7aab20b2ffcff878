// What something costs: the small picture of what is paid, and "have/need" or a price.
export default (
    <com h={36} dir="row" gap={6} align="center">
        <loader name="icon" src="ui://公用0/图标_美元" w={36} h={36} />
        <text name="title" size={24} rich outline>
            100
        </text>
    </com>
);
