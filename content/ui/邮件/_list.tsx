/** A page that is one list. */
export const ListPage = ({ name, row, none }: { name: string; row: `ui://邮件/${string}`; none: string }) => (
    <com w={702} h={1010} pages={{ 列表: ['有', '无'] }} opaque={false}>
        <list name={name} item={row} gap={8} left={0} right={0} top={12} bottom={16} />
        <box left={0} right={0} top={0} bottom={0} justify="center" align="center" when="列表=无">
            <use of="ui://公用0组件/组件_空状态" title={none} />
        </box>
    </com>
);
