/** Whether something lies in a letter, and whether somebody has taken it. */
export const GIFTS = { c_type: ['未领取', '已领取', '纯邮件'] };

export const Gifts = () => (
    <>
        <list
            name="list_goods"
            item="ui://公用0组件/组件_公用_物品_名称_小"
            dir="row"
            gap={20}
            h={128}
            grow={1}
            on={[['c_type=已领取', { alpha: 0.5 }]]}
        />
        <text size={24} color="dim" when="c_type=已领取">
            已领取
        </text>
    </>
);
