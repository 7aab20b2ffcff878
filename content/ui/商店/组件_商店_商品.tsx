// Something for sale: what it is, its price, and how often it can be had.
export default (
    <com
        w={226}
        h={318}
        bg="inset"
        pages={{ 售罄: ['否', '是'], 折扣: ['无', '有'], 锁: ['否', '是'], 免费: ['否', '是'] }}
        on={[['售罄=是', { bg: 'inset-dim' }]]}
    >
        <text name="文本_名称" size={24} align="center" left={8} right={8} top={12}>
            高级招募令
        </text>
        <column left={0} right={0} top={44} bottom={146} justify="center" align="center">
            <use of="ui://公用0组件/组件_公用_物品" name="com_item" on={[['售罄=是', { alpha: 0.5 }]]} />
        </column>
        <use
            of="ui://商店/按钮_商店_购买"
            name="按钮_购买"
            left={13}
            bottom={14}
            on={[['售罄=是', { grayed: true }]]}
        />
        <row
            left={13}
            bottom={20}
            w={200}
            h={82}
            gap={8}
            justify="center"
            align="center"
            touchable={false}
            when="售罄=否"
        >
            <image src="ui://公用0组件/符号_锁" w={30} h={30} when="锁=是" />
            <loader name="icon" w={40} h={40} when="免费=否" />
            <text name="文本_价格" size={28} outline>
                100
            </text>
        </row>
        <row left={13} bottom={20} w={200} h={82} justify="center" align="center" touchable={false} when="售罄=是">
            <text size={28} color="dim">
                已售罄
            </text>
        </row>
        <row
            bg="tag-red"
            left={0}
            top={44}
            w={72}
            h={30}
            pad={[0, 10, 0, 8]}
            align="center"
            touchable={false}
            when="折扣=有 & 售罄=否"
        >
            <text name="文本_折扣" size={24} outline>
                2
            </text>
            <text size={24} outline>
                折
            </text>
        </row>
    </com>
);
