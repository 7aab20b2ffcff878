import { Tab, TabRight } from '../公用0组件/_sideways';
import { READY, TakeAll } from '../公用0组件/_takeAll';
import { OfferHead, Rewards, SkillPlace, SuitButton, SuitLight, TimeLeft } from '../活动/_parts';

// What is paid within a week brings rewards.
export default (
    <Tab pages={{ ...READY, 类型: ['无', '钻石', '套装', '英雄', '技能', '装备', '粮食'] }}>
        <OfferHead
            names={{ picture: 'bgIcon', title: 'textIcon' }}
            title="帝王套装"
            h={270}
            more={[
                <SkillPlace bottom={266} />,
                <SuitLight />,
                <use
                    of="ui://公用0组件/组件_英雄立绘"
                    name="heroCom"
                    right={30}
                    bottom={0}
                    w={330}
                    h={270}
                    when="类型=英雄"
                    on={[['手机=横', { w: 420, h: undefined, right: 0, top: 130 }]]}
                />,
                <SuitButton />,
            ]}
        >
            <text name="文本_累充" size={24} rich outline>
                {'本轮已充值[color=#ffd76e]{number}[/color]元'}
            </text>
            <TimeLeft />
            <text name="文本_套装" size={24} rich outline when="类型=套装">
                {'集齐[color=#ffd76e]{name}[/color]'}
            </text>
        </OfferHead>
        <TabRight>
            <Rewards />
            <TakeAll />
        </TabRight>
    </Tab>
);
