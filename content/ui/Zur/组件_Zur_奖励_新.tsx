import { Tab, TabRight } from '../公用0组件/_sideways';
import { READY, TakeAll } from '../公用0组件/_takeAll';

/** All levels with their rewards, and above the bar the next one that is worth waiting for. */
export default (
    <Tab h={860} pages={READY}>
        <TabRight gap={10}>
            <row self="stretch" bg="title" h={44} align="center" pad={[0, 0, 0, 98]} gap={12}>
                <text size={24} color="gold" w={190}>
                    普通
                </text>
                <text size={24} color="gold" w={230}>
                    高级战令
                </text>
            </row>
            <list name="list" item="ui://Zur/组件_Zur_奖励_等级" gap={8} grow={1} self="stretch" />
            <TakeAll />
            <use of="ui://Zur/组件_Zur_奖励_等级" name="next_tips" />
        </TabRight>
    </Tab>
);
