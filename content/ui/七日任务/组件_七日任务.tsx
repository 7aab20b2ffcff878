import { Body, onLeft, Page, RightHalf } from '../公用0组件/_sideways';
import { READY, TakeAll } from '../公用0组件/_takeAll';
import { BoxBar } from '../Zur/_boxes';

/** The first seven days: tasks and gifts for each of them, and five boxes for all their points. */
export default (
    <Page pages={{ ...READY, 选中礼包: ['否', '是'] }}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="七日任务" self="stretch" />
        <box self="stretch" h={190} on={onLeft(170)}>
            <loader
                src="ui://七日任务/封面"
                left={0}
                right={0}
                top={0}
                bottom={0}
                fit="cover"
                focus={[0.8, 0.9]}
                on={[['手机=横', { src: 'ui://七日任务/封面_横' }]]}
            />
            <column at={[26, 22]} w={430} gap={10}>
                <text size={36} color="gold" outline self="stretch">
                    七天，把家安下来
                </text>
                <text size={24} outline self="stretch">
                    攒满积分，夜视头盔归你
                </text>
                <text name="text_time" size={24} rich outline self="stretch">
                    {'剩余时间 [color=#ffd76e]{time}[/color]'}
                </text>
            </column>
            <use of="ui://七日任务/按钮_七日_大奖" name="btn_box" right={36} bottom={10} />
        </box>
        <Body gap={12} justify="end">
            <row
                self="stretch"
                h={156}
                bg="inset-lit"
                pad={[0, 24, 0, 16]}
                gap={12}
                align="center"
                on={[['手机=横', { pad: [0, 8, 0, 8], gap: 4 }]]}
            >
                <column w={84} gap={4} align="center">
                    <text size={24} color="dim" align="center" self="stretch">
                        积分
                    </text>
                    <text name="text_points" size={32} color="gold" align="center" outline self="stretch">
                        3000
                    </text>
                </column>
                <BoxBar of="ui://Zur/按钮_Zur_宝箱" number={5} />
            </row>
            <RightHalf gap={12}>
                <list name="list_day" item="ui://七日任务/组件_七日_天" dir="row" gap={7} h={92} self="stretch" />
                <use of="ui://七日任务/组件_七日_分页组" name="togBtns" self="stretch" />
                <list
                    name="list_mission"
                    item="ui://新手引导/组件_章节任务_行"
                    gap={10}
                    grow={1}
                    self="stretch"
                    when="选中礼包=否"
                />
                <list
                    name="list_gift"
                    item="ui://七日任务/组件_七日_礼包"
                    gap={10}
                    grow={1}
                    self="stretch"
                    when="选中礼包=是"
                />
                <TakeAll />
            </RightHalf>
        </Body>
    </Page>
);
