import { Tab, TabRight } from '../公用0组件/_sideways';
import { Rewards, SuitButton, SuitGlow, TimeLeft } from '../活动/_parts';

// What is paid within a week brings rewards.
export default (
    <Tab pages={{ 类型: ['无', '钻石', '套装', '英雄', '技能', '装备', '粮食'] }}>
        <box self="stretch" h={270}>
            <loader name="bgIcon" left={0} right={0} top={0} bottom={0} fit="cover" />
            <SuitGlow at={[505, 208]} />
            <use of="ui://公用0组件/组件_英雄立绘" name="heroCom" right={30} top={0} w={330} h={270} when="类型=英雄" />
            <column at={[26, 22]} w={400} gap={10}>
                <text name="textIcon" size={44} color="gold" outline>
                    帝王套装
                </text>
                <text name="文本_累充" size={24} rich outline>
                    {'本轮已充值[color=#ffd76e]{number}[/color]元'}
                </text>
                <TimeLeft />
                <text name="文本_套装" size={24} rich outline when="类型=套装">
                    {'集齐[color=#ffd76e]{name}[/color]'}
                </text>
            </column>
            <SuitButton />
        </box>
        <TabRight>
            <Rewards />
        </TabRight>
    </Tab>
);
