import { Body, onLeft, Page, RightHalf } from '../公用0组件/_sideways';

// The king's suit, piece by piece, for what is paid in the first two weeks.
export default (
    <Page>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="帝王套餐" self="stretch" />
        <box self="stretch" h={330} on={onLeft(102)}>
            <loader
                src="ui://帝王套餐/帝王套餐"
                left={0}
                right={0}
                top={0}
                bottom={0}
                fit="cover"
                focus={[0.72, 0.85]}
            />
            <column at={[26, 26]} w={380} gap={12}>
                <text size={44} color="gold" outline>
                    帝王套餐
                </text>
                <text name="text_recharge" size={24} rich outline>
                    {'已充值[color=#ffd76e]{number}[/color]元'}
                </text>
                <text name="文本_时间" size={24} rich outline>
                    {'剩余[color=#ffd76e]{time}[/color]'}
                </text>
            </column>
            <row left={24} bottom={18} gap={14}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_attitube" title="套装属性" />
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_effect" title="特效展示" />
            </row>
        </box>
        <Body justify="end">
            <RightHalf>
                <list
                    name="list"
                    item="ui://帝王套餐/组件_帝王套餐_档位"
                    dir="wrap"
                    columns={4}
                    gap={12}
                    columnGap={14}
                    grow={1}
                    self="stretch"
                />
            </RightHalf>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_充值" title="去充值" self="center" />
        </Body>
    </Page>
);
