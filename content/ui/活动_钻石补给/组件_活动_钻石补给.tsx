import { Tab, TabRight } from '../公用0组件/_sideways';
import { OfferHead, TimeLeft } from '../活动/_parts';

// Boxes of diamonds for whoever buys diamonds: the next one stands there until it is opened.
export default (
    <Tab
        gap={16}
        pages={{ 状态: ['不可领取', '可领取', '已领取'] }}
        motions={{
            t0: [
                { of: 'box', at: 0, ms: 600, scale: [1, 1.25], ease: 'quadOut' },
                { of: 'box', at: 600, ms: 300, scale: [1.25, 1], ease: 'linear' },
                { of: 'glow', at: 0, ms: 900, alpha: [0, 1], ease: 'quadOut' },
                { of: 'glow', at: 900, ms: 2900, alpha: [1, 0], ease: 'linear' },
            ],
            t1: [
                { of: 'box', at: 0, ms: 900, scale: [1, 1.05], ease: 'linear' },
                { of: 'box', at: 900, ms: 900, scale: [1.05, 1], ease: 'linear' },
            ],
        }}
    >
        <OfferHead src="ui://活动_钻石补给/钻石补给" title="钻石补给" h={420} tall={1}>
            <text name="文本_累充" size={24} rich outline>
                {'已购买[color=#ffd76e]{number}[/color]钻石'}
            </text>
            <TimeLeft />
        </OfferHead>
        <TabRight>
            <column bg="panel" self="stretch" grow={1} justify="center" align="center" gap={20} pad={24}>
                <text name="文本_范围" size={32} rich>
                    {'开箱得[color=#ffd76e]{least}～{most}[/color]钻石'}
                </text>
                <box w={220} h={220}>
                    <image name="glow" src="ui://公用皮肤/glow" at={[-40, -40]} w={300} h={300} alpha={0} />
                    <image
                        name="box"
                        src="icon:locked-chest"
                        tint="gold"
                        at={[20, 20]}
                        w={180}
                        h={180}
                        pivot={[0.5, 0.5]}
                    />
                </box>
                <text name="文本_条件" size={24} color="dim" when="状态=不可领取">
                    {'再购买{number}钻石可开箱'}
                </text>
                <use of="ui://公用0组件/按钮_公用_黄_大" name="diamon_btn" title="去充值" />
            </column>
        </TabRight>
    </Tab>
);
