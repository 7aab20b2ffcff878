import { Gains, PAID, PassTitle } from './_paid';

/** Asks for the activation of the paid track where its rewards wait. */
export default (
    <com
        w={702}
        h={1040}
        bg="dialog"
        gap={14}
        pages={{ 手机: ['竖', '横'], ...PAID }}
        on={[['手机=横', { w: 1400, h: 690 }]]}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="激活高级战令" self="stretch" />
        <column pad={[0, 24, 20, 24]} gap={14} grow={1} self="stretch" on={[['手机=横', { pad: [0, 24, 20, 674] }]]}>
            <box self="stretch" h={200} on={[['手机=横', { left: 24, w: 626, top: 0, bottom: 126, h: undefined }]]}>
                <loader
                    src="ui://Zur/高级"
                    left={0}
                    right={0}
                    top={0}
                    bottom={0}
                    fit="cover"
                    on={[['手机=横', { src: 'ui://Zur/高级_横' }]]}
                />
                <PassTitle />
            </box>
            <Gains />
            <row self="stretch" h={92} justify="center" on={[['手机=横', { left: 24, w: 626, bottom: 20 }]]}>
                <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_激活" title="激活" w={360} />
            </row>
        </column>
    </com>
);
