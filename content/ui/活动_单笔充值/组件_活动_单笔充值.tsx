import { Tab, TabRight } from '../公用0组件/_sideways';
import { READY, TakeAll } from '../公用0组件/_takeAll';
import { OfferHead, Rewards, SkillPlace, SuitButton, SuitLight, TimeLeft } from '../活动/_parts';

// A purchase of each price brings something.
export default (
    <Tab pages={{ ...READY, 类型: ['无', '套装', '技能'] }}>
        <OfferHead
            names={{ picture: 'icon' }}
            title="单笔充值"
            h={230}
            more={[<SkillPlace bottom={230} />, <SuitLight />, <SuitButton />]}
        >
            <text name="text_describe" size={24} outline wrap self="stretch">
                走到哪，铺到哪
            </text>
            <TimeLeft />
        </OfferHead>
        <TabRight>
            <Rewards />
            <TakeAll />
        </TabRight>
    </Tab>
);
