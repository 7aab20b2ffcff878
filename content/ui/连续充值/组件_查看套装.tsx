import { qualities } from '#content/ref/_quality';
import type { Picture } from '#tools/ui/markup';

const SLOTS = ['weapon', 'hat', 'jacket', 'pants', 'vehicle'];

// The five pieces of a suit, and what several of them bring together.
export default (
    <com w={720} bg="dialog" pages={{ 套装品质: qualities.map(({ quality }) => String(quality)) }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="套装属性" self="stretch" />
        <column pad={[24, 28, 32, 28]} gap={22}>
            <row justify="between">
                {SLOTS.map((slot) => (
                    <column w={128} gap={8} align="center">
                        <box w={112} h={112}>
                            <image
                                src="ui://公用皮肤/q-empty"
                                at={[0, 0]}
                                w={112}
                                h={112}
                                on={qualities.map(({ quality, frame }) => [
                                    `套装品质=${quality}`,
                                    { src: frame as Picture },
                                ])}
                            />
                            <loader name={`icon_${slot}`} at={[10, 10]} w={92} h={92} />
                            <use of="ui://公用1/公用_按钮_空" name={`btn_${slot}`} at={[0, 0]} w={112} h={112} />
                        </box>
                        <text name={`text_${slot}`} size={24} rich align="center" w={128}>
                            夜巡手电
                        </text>
                    </column>
                ))}
            </row>
            <list name="list" item="ui://连续充值/组件_查看套装_行" gap={8} h={140} push />
        </column>
    </com>
);
