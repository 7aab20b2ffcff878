/** All days of the auction in a dialog that lies over the screen. */
export const Calendar = ({ row }: { row: `ui://${string}/${string}` }) => (
    <com w={702} h={1040} bg="dialog">
        <row h={76} pad={[0, 14, 0, 28]} align="center" bg="dialog-head" self="stretch">
            <text size={32} outline grow={1}>
                拍卖日历
            </text>
            <use of="ui://公用0组件/按钮_关闭" name="按钮_关闭" />
        </row>
        <column pad={[14, 18, 18, 18]} grow={1}>
            <list name="list" item={row} gap={10} grow={1} />
        </column>
    </com>
);
