import { Tab, TabRight } from '../公用0组件/_sideways';
import { OfferHead } from '../活动/_parts';

// Bought once, it pays for every fiftieth section of the defence line.
export default (
    <Tab gap={16} pages={{ 可购买: ['否', '是'], 已购买: ['否', '是'] }}>
        <OfferHead src="ui://活动_超级基金/超级基金" title="超级基金">
            <text name="文本_总值" size={28} rich outline>
                {'共返还[color=#ffd76e]{total}[/color]钻石'}
            </text>
            <text name="文本_金额" size={24} rich outline>
                {'累计充值{num}元可购买'}
            </text>
            <row gap={8} align="center">
                <text size={24} outline>
                    已累计充值
                </text>
                <text name="文本_累充" size={24} color="gold" outline>
                    0
                </text>
                <text size={24} outline>
                    元
                </text>
            </row>
            <text name="文本_关卡" size={24} rich outline>
                {'防线已到第[color=#ffd76e]{stage}[/color]关'}
            </text>
        </OfferHead>
        <TabRight>
            <list
                name="list"
                item="ui://活动_超级基金/组件_活动_超级基金_关"
                dir="wrap"
                columns={4}
                gap={12}
                columnGap={14}
                grow={1}
                self="stretch"
            />
        </TabRight>
        <row self="center" gap={24} when="已购买=否">
            <use of="ui://公用0组件/按钮_公用_蓝_大" name="按钮_充值" title="去充值" when="可购买=否" />
            <use
                of="ui://公用0组件/按钮_公用_价格"
                name="按钮_购买"
                title="购买"
                w={300}
                h={88}
                on={[['可购买=否', { grayed: true }]]}
            />
        </row>
    </Tab>
);
