import { Tab, TabRight } from '../公用0组件/_sideways';
import { Rewards, SuitButton, SuitGlow, TimeLeft } from '../活动/_parts';

// A purchase of each price brings something.
export default (
    <Tab pages={{ 类型: ['无', '套装'] }}>
        <box self="stretch" h={230}>
            <loader name="icon" left={0} right={0} top={0} bottom={0} fit="cover" />
            <SuitGlow at={[505, 176]} />
            <column at={[26, 22]} w={400} gap={10}>
                <text size={44} color="gold" outline>
                    单笔充值
                </text>
                <text name="text_describe" size={24} outline wrap self="stretch">
                    走到哪，铺到哪
                </text>
                <TimeLeft />
            </column>
            <SuitButton />
        </box>
        <TabRight>
            <Rewards />
        </TabRight>
    </Tab>
);
