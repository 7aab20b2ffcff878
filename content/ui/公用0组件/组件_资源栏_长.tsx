import { Resource } from './_resource';

const WIDTH = 174;

// The same amounts in one line, for the top of the main screen.
export default (
    <com w={726} h={38} dir="row" gap={10}>
        <Resource name="gold" icon="美元" w={WIDTH}>
            128.5M
        </Resource>
        <Resource name="supplies" icon="粮食" w={WIDTH}>
            96.2K
        </Resource>
        <Resource name="power" icon="电力" w={WIDTH}>
            3400
        </Resource>
        <Resource name="diamond" icon="钻石" w={WIDTH} room={36}>
            12880
        </Resource>
        <use of="ui://公用0组件/按钮_加" name="btn_add" right={2} top={2} w={34} h={34} />
    </com>
);
