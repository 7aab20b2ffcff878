export default (
    <com w={520} h={76} bg="toast" opaque={false} dir="row" gap={14} justify="center" align="center">
        <image src="ui://公用0/图标_美元" w={44} h={44} />
        <text name="text_totalProduce" size={28} rich outline>
            {'总收益 {income}/秒'}
        </text>
        <text name="text_add" size={32} color="green" outline>
            +120
        </text>
    </com>
);
