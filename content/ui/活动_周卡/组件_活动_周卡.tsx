import { Tab, TabRight } from '../公用0组件/_sideways';
import { OfferHead } from '../活动/_parts';

// Diamonds for a week, which come by themselves.
export default (
    <Tab gap={16} pages={{ 激活: ['否', '是'] }}>
        <OfferHead src="ui://活动_周卡/周卡" title="周卡" tall={1}>
            <text name="文本_每日" size={28} rich outline>
                {'每天[color=#ffd76e]{number}[/color]钻石'}
            </text>
            <text name="文本_总计" size={24} rich outline>
                {'{days}天共得[color=#ffd76e]{total}[/color]钻石'}
            </text>
            <text size={24} outline>
                每天零点，邮件送到
            </text>
        </OfferHead>
        <TabRight low>
            <list
                name="list"
                item="ui://活动_周卡/组件_活动_周卡_天"
                dir="wrap"
                columns={4}
                gap={14}
                columnGap={14}
                h={474}
                self="stretch"
            />
        </TabRight>
        <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_购买" w={360} self="center" when="激活=否" />
        <text size={28} color="green" align="center" h={88} self="stretch" when="激活=是">
            周卡生效中
        </text>
    </Tab>
);
