import { Tab, TabRight } from '../公用0组件/_sideways';
import { OfferHead, ShopCards } from '../活动/_parts';

// Goods for diamonds at some hours of the day; some orders come free.
export default (
    <Tab gap={12} pages={{ 营业: ['否', '是'] }}>
        <OfferHead
            src="ui://活动_限时免单/限时免单"
            title="限时免单"
            h={240}
            more={[
                <use of="ui://公用0组件/按钮_说明" name="按钮_说明" right={14} top={12} />,
                <use
                    of="ui://公用0组件/按钮_公用_蓝_小"
                    name="按钮_免单记录"
                    title="免单记录"
                    right={14}
                    bottom={12}
                />,
            ]}
        >
            <text size={24} outline>
                十单里有一单，不收钻石
            </text>
            <text name="文本_倒计时" size={24} rich outline>
                {'[color=#ffd76e]{time}[/color] {desc}'}
            </text>
        </OfferHead>
        <row self="stretch" h={128} bg="panel" pad={[4, 12, 4, 20]} gap={12} align="center">
            <column gap={4} w={150} align="center" name="endPos">
                <text size={24} color="dim">
                    剩余购买次数
                </text>
                <text name="文本_剩余购买次数" size={32} color="gold">
                    {'{time}'}
                </text>
            </column>
            <use of="ui://公用0组件/按钮_加" name="按钮_加" />
            <list
                name="list_reward"
                item="ui://活动_限时免单/组件_活动_限时免单_宝箱"
                dir="row"
                gap={10}
                grow={1}
                h={104}
            />
        </row>
        <TabRight>
            <ShopCards name="list_goods" />
        </TabRight>
    </Tab>
);
