/** A page that is one list. In a wide window two rows stand in a line. */
export const ListPage = ({ name, row, none }: { name: string; row: `ui://邮件/${string}`; none: string }) => (
    <com w={702} h={1010} pages={{ 列表: ['有', '无'] }} opaque={false}>
        <list name={name} item={row} dir="wrap" gap={8} columnGap={20} left={0} right={0} top={12} bottom={16} />
        <box left={0} right={0} top={0} bottom={0} justify="center" align="center" when="列表=无">
            <use of="ui://公用0组件/组件_空状态" title={none} />
        </box>
    </com>
);
