import { Body, onLeft, Page, RightHalf } from '../公用0组件/_sideways';
import { TimeLeft } from '../活动/_parts';
import { Steps } from '../活动/_treasure';

// Who pays and spends the most diamonds today.
export default (
    <Page>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="富可敌国" self="stretch" />
        <box self="stretch" h={230} on={onLeft(284)}>
            <loader
                src="ui://活动_富可敌国/富可敌国"
                left={0}
                right={0}
                top={0}
                bottom={0}
                fit="cover"
                focus={[0.72, 0.85]}
            />
            <column at={[30, 26]} w={420} gap={10}>
                <text name="文本_名次" size={36} rich outline>
                    {'我的排名 [color=#ffd76e]{rank}[/color]'}
                </text>
                <text name="文本_我的积分" size={28} rich outline>
                    {'积分 [color=#ffd76e]{num}[/color]'}
                </text>
                <TimeLeft />
                <text size={24} outline>
                    充值1钻石记3分，消费1钻石记1分
                </text>
            </column>
        </box>
        <Body gap={12} justify="end">
            <column bg="panel" self="stretch" align="center" pad={[12, 0, 4, 0]}>
                <Steps />
            </column>
            <RightHalf>
                <list name="list" item="ui://活动_富可敌国/组件_富可敌国_行" gap={8} grow={1} self="stretch" />
            </RightHalf>
            <row gap={40} justify="center" self="stretch">
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_说明" title="规则" />
                <use of="ui://公用0组件/按钮_公用_黄" name="按钮_查看" title="排名奖励" />
            </row>
        </Body>
    </Page>
);
