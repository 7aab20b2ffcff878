// What happens today and in the next days.
export default (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{ 手机: ['竖', '横'], 季节: ['春', '夏', '秋', '冬'], 首府: ['平静', '开战'] }}
        on={[['手机=横', { w: 1500 }]]}
    >
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="季节日历" self="stretch" />
        <column
            pad={[0, 0, 16, 0]}
            gap={10}
            grow={1}
            self="stretch"
            align="center"
            on={[['手机=横', { pad: [0, 750, 16, 0] }]]}
        >
            <box self="stretch" h={200} on={[['手机=横', { grow: 1 }]]}>
                <loader name="img_bg" left={0} right={0} top={0} bottom={0} fit="cover" />
                <column at={[30, 48]} gap={8}>
                    <row gap={16} align="center">
                        <text name="text_season" size={44} color="gold" outline>
                            第1年·春季
                        </text>
                        <text size={24} outline>
                            一天一季
                        </text>
                    </row>
                    <text name="text_left" size={24} outline>
                        赛季1还有12天
                    </text>
                    <text size={24} outline when="季节=春 & 首府=开战">
                        首府的城门在春天打开
                    </text>
                    <text size={24} outline when="季节=春 & 首府=平静">
                        今晚争夺钻石城，战功翻倍
                    </text>
                    <text size={24} outline when="季节=夏">
                        夏夜漫长，三方交战
                    </text>
                    <text size={24} outline when="季节=秋">
                        秋天只留下一个王者
                    </text>
                    <text size={24} outline when="季节=冬">
                        冬夜结算一年的功劳
                    </text>
                </column>
            </box>
            <list name="list_day" item="ui://日历/按钮_日期" dir="row" w={704} h={88} />
            <list
                name="list_page"
                item="ui://日历/组件_日历_页"
                dir="wrap"
                columns={1}
                rows={1}
                paged
                grow={1}
                w={702}
                on={[['手机=横', { right: 24, top: 12, bottom: 16 }]]}
            />
            <use of="ui://日历/组件_日历_增益" name="组件_日历_增益" />
        </column>
    </com>
);
