import { Income } from './_parts';

// Every building that can be had, and below them the chosen one.
export default (
    <com w={702} h={1060} pages={{ 拥有: ['是', '否'] }}>
        <column grow={1} pad={[14, 0, 14, 0]}>
            <list
                name="list"
                item="ui://建筑系统/组件_建筑中心_所有_卡"
                dir="wrap"
                columns={4}
                gap={10}
                columnGap={10}
                grow={1}
            />
        </column>
        <row bg="panel" h={236} pad={[16, 20, 16, 16]} gap={18} align="center">
            <loader name="icon" w={180} h={180} />
            <column grow={1} gap={8}>
                <row gap={10} align="center">
                    <text name="文本_名字" size={28} color="white">
                        废品站
                    </text>
                    <text name="text_level" size={24} color="dim">
                        12级
                    </text>
                    <box grow={1} />
                    <use of="ui://公用0组件/按钮_说明" name="btn_info" />
                </row>
                <row gap={16} align="center" h={34}>
                    <use of="ui://公用0组件/组件_星级_建筑" name="com_star" />
                    <row when="拥有=是">
                        <Income />
                    </row>
                </row>
                <row gap={16} align="center" when="拥有=是">
                    <use of="ui://公用0组件/按钮_公用_价格" name="btn_levelup_building" title="升级" w={210} />
                    <use of="ui://公用0组件/按钮_公用_蓝" name="btn_star" title="升星" w={170} h={84} />
                </row>
                <row gap={16} align="center" h={84} when="拥有=否">
                    <use of="ui://公用0组件/进度条_公用_黄" name="prg_fragment" grow={1} />
                    <use of="ui://公用0组件/按钮_公用_蓝" name="btn_go" title="获取" w={150} />
                </row>
            </column>
        </row>
        <box h={16} />
    </com>
);
