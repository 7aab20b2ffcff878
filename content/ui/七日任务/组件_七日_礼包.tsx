const Price = ({ icon, name, children }: { icon: string; name: string; children: string }) => (
    <row gap={4} align="center">
        <loader name={icon} src="ui://公用0/图标_钻石" w={32} h={32} />
        <text name={name} size={24} outline w={100}>
            {children}
        </text>
    </row>
);

// A gift of the day: for money, for diamonds or gold, or for fewer of them than it is worth.
export default (
    <com
        w={702}
        h={196}
        bg="panel"
        pad={16}
        gap={10}
        pages={{ 折扣: ['无', '有'], 充值: ['否', '是'], 状态: ['可购买', '未解锁', '已购买'] }}
    >
        <row gap={14} align="center" grow={1} self="stretch">
            <list name="list" item="ui://公用0组件/组件_公用_物品_名称" dir="row" gap={14} h={158} grow={1} />
            <column w={190} gap={8} align="center">
                <column gap={4} align="center" when="折扣=有">
                    <row gap={6} align="center" alpha={0.7}>
                        <text size={24} color="dim">
                            原价
                        </text>
                        <loader name="icon_original" src="ui://公用0/图标_钻石" w={24} h={24} />
                        <box h={26} w={84}>
                            <text name="price_original" size={24} color="dim" at={[0, 2]} w={84}>
                                {'{price}'}
                            </text>
                            <image src="ui://公用皮肤/fill-red" at={[0, 13]} w={64} h={3} />
                        </box>
                    </row>
                    <Price icon="icon_discount" name="price_discount">
                        {'{price}'}
                    </Price>
                </column>
                <text name="price" size={28} color="gold" align="center" outline w={180} when="充值=是">
                    6元
                </text>
                <column when="折扣=无 & 充值=否" align="center">
                    <Price icon="icon" name="文本_价格">
                        100K
                    </Price>
                </column>
                <box w={168} h={72} when="状态=可购买">
                    <use of="ui://公用0组件/按钮_公用_黄" name="btn_buy" title="购买" at={[0, 0]} when="折扣=无" />
                    <use
                        of="ui://公用0组件/按钮_公用_黄"
                        name="btn_buy_discount"
                        title="购买"
                        at={[0, 0]}
                        when="折扣=有"
                    />
                </box>
                <text name="text_lock" size={24} color="dim" align="center" w={180} when="状态=未解锁">
                    第2天解锁
                </text>
                <text size={24} color="green" align="center" w={180} when="状态=已购买">
                    已购买
                </text>
            </column>
        </row>
    </com>
);
