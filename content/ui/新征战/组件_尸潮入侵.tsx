import { Body, Page, RightHalf } from '../公用0组件/_sideways';

/** A fact with its name below it. */
const Fact = ({ name, title }: { name: string; title: string }) => (
    <column grow={1} gap={2} align="center">
        <text name={name} size={32} color="gold" outline align="center" self="stretch">
            12
        </text>
        <text size={24} color="dim" align="center" self="stretch">
            {title}
        </text>
    </column>
);

// The corpse invasion: who leads the dead, how a run goes, and what it brings.
export default (
    <Page pages={{ 状态: ['可战斗', '正在战斗', '战斗结束'] }}>
        <loader
            src="file:尸潮入侵_背景"
            fit="cover"
            left={0}
            right={0}
            top={96}
            bottom={560}
            touchable={false}
            on={[['手机=横', { right: 738, bottom: 0 }]]}
        />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="尸潮入侵" self="stretch" />
        <Body gap={0}>
            <row align="center" gap={16} self="stretch">
                <image src="ui://公用皮肤/shade" left={-24} right={-24} top={-12} bottom={-12} />
                <text name="lb_time" size={24} rich outline grow={1}>
                    {'距离排名结算：[color=#f5b64a]{date}[/color]'}
                </text>
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_rank" title="排行" />
                <use of="ui://公用0组件/按钮_说明" name="按钮_说明" w={64} h={64} />
            </row>
            <column grow={1} align="center" justify="center" gap={8} pad={[0, 20, 0, 20]} self="stretch">
                <box w={340} h={320}>
                    <loader name="img_enemy" at={[20, 10]} w={300} h={300} fit="inside" />
                    <use of="ui://新征战/组件_尸潮入侵_激战" name="组件_激战" at={[200, 170]} when="状态=正在战斗" />
                </box>
                <text name="lb_name" size={32} rich outline align="center" self="stretch">
                    丧尸精英 lv.50
                </text>
                <text name="lb_desc" size={24} outline wrap align="center" self="stretch" lineGap={4}>
                    此处弥漫着恐怖的亡者气息，丧尸潮一波接着一波，如果不想成为丧尸的食物，就只能勇往向前，接受极限的生存挑战！
                </text>
            </column>
            <RightHalf low gap={10}>
                <row bg="inset" pad={[12, 16, 12, 16]} self="stretch">
                    <Fact name="文本_排名" title="我的排名" />
                    <Fact name="文本_最高" title="单次最多击退" />
                    <Fact name="文本_累计" title="累计击退" />
                </row>
                <use of="ui://公用0组件/组件_小标题" name="title_rank" title="第1名结算奖励" self="stretch" />
                <list
                    name="list_rank"
                    item="ui://公用0组件/组件_公用_物品_小"
                    dir="row"
                    gap={10}
                    h={92}
                    self="stretch"
                />
                <use of="ui://公用0组件/组件_小标题" name="title_reward" title="击退奖励" self="stretch" />
                <list
                    name="list_reward"
                    item="ui://新征战/组件_尸潮入侵_奖励"
                    dir="row"
                    gap={10}
                    h={92}
                    self="stretch"
                />
                <text name="text_left" size={24} color="amber" align="center" self="stretch" when="状态=正在战斗">
                    {'还要打 {time}，观战即可见分晓'}
                </text>
                <text name="lb_killNow" size={28} rich align="center" self="stretch">
                    {'已击退[color=#ffd76e]{num}[/color]波丧尸'}
                </text>
                <row h={92} gap={20} align="center" justify="center" self="stretch">
                    <row gap={8} align="center" when="状态=可战斗">
                        <text name="文本_次数" size={24} rich>
                            今日剩余次数：2/2
                        </text>
                        <use of="ui://公用0组件/按钮_加" name="btn_add" w={88} h={88} />
                    </row>
                    <use
                        of="ui://公用0组件/按钮_公用_黄_大"
                        name="btn_combat"
                        title="挑战"
                        w={260}
                        when="状态=可战斗"
                    />
                    <use
                        of="ui://公用0组件/按钮_公用_蓝_大"
                        name="btn_goIn"
                        title="观战"
                        w={260}
                        when="状态=正在战斗|战斗结束"
                    />
                    <use
                        of="ui://公用0组件/按钮_公用_黄_大"
                        name="btn_get"
                        title="领取奖励"
                        w={260}
                        when="状态=战斗结束"
                    />
                </row>
            </RightHalf>
        </Body>
    </Page>
);
