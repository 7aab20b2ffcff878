import { Body, Page, RightHalf } from '../公用0组件/_sideways';

const DAY = [
    ['0:00', '报名布阵'],
    ['19:30', '小组赛'],
    ['21:00', '八强押注'],
    ['21:30', '决赛'],
    ['22:05', '颁奖'],
] as const;

const Trophy = () => (
    <box w={240} h={240}>
        <image src="ui://公用皮肤/glow" at={[-60, -60]} w={360} h={360} />
        <image src="icon:trophy-cup" at={[0, 0]} w={240} h={240} tint="gold" />
    </box>
);

// The hall of the tournament: who has won last, how the day goes, and the way in.
export default (
    <Page pages={{ 届数: ['首次', '其他'] }}>
        <box left={0} right={0} top={96} bottom={138} on={[['手机=横', { bottom: 100 }]]} touchable={false}>
            <loader src="file:王者争霸_赛场" left={0} right={0} top={0} bottom={0} fit="cover" />
            <column left={0} right={0} top={0} bottom={0} align="center" when="届数=首次 & 手机=竖">
                <box grow={1.8} />
                <Trophy />
                <box grow={1} />
            </column>
        </box>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="王者争霸" self="stretch" />
        <Body>
            <column bg="inset" self="stretch" pad={[14, 12, 14, 12]} gap={14}>
                <row self="stretch" align="center" pad={[0, 0, 0, 12]}>
                    <column grow={1} gap={6}>
                        <text name="文本_届" size={36} outline self="stretch">
                            {'第{num}届'}
                        </text>
                        <text size={24} color="gold" outline self="stretch">
                            1024人，只有一个冠军
                        </text>
                    </column>
                    <use of="ui://公用0组件/按钮_说明" name="按钮_说明" />
                </row>
                <row self="stretch">
                    {DAY.map(([time, what]) => (
                        <column grow={1} gap={4} align="center">
                            <text size={24} color="amber" align="center" self="stretch">
                                {time}
                            </text>
                            <text size={24} color="dim" align="center" self="stretch">
                                {what}
                            </text>
                        </column>
                    ))}
                </row>
            </column>
            <RightHalf low>
                <text size={32} color="gold" outline align="center" self="stretch" when="届数=其他 & 手机=竖">
                    争霸三强
                </text>
                <list
                    name="list"
                    item="ui://王者争霸/组件_争霸_三强"
                    dir="row"
                    gap={15}
                    h={464}
                    self="stretch"
                    when="届数=其他"
                />
                <row justify="center" self="stretch" when="届数=首次 & 手机=横">
                    <Trophy />
                </row>
                <text size={32} color="gold" outline align="center" self="stretch" when="届数=首次">
                    首届王者争霸，王座还空着
                </text>
                <text size={24} outline wrap align="center" self="stretch" when="届数=首次">
                    报名后排好阵容，比赛自动进行；前三名接受全城膜拜
                </text>
            </RightHalf>
            <box grow={1} />
            <use of="ui://王者争霸/组件_争霸_报名" name="组件_报名组件" self="stretch" />
        </Body>
        <use of="ui://王者争霸/组件_争霸_轮次" name="组件_底部" self="stretch" />
    </Page>
);
