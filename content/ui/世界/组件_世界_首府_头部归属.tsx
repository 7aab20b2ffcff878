import { Badge } from '../公用0组件/_button';

/** Who holds the capital. A tap leads to the war for it. */
export default (
    <com w={120} h={140} pages={{ 势力: ['4', '1', '2', '3'], 红点: ['无', '有'], 争夺: ['否', '是'] }}>
        <image src="ui://世界/光晕" tint="amber" at={[-10, -14]} w={140} h={140} />
        <use of="ui://世界城池着火/组件_着火_小" at={[60, 96]} when="争夺=是" />
        <loader name="icon" at={[8, 0]} w={104} h={104} fit="inside" />
        <text name="text_force" size={24} outline align="center" at={[-20, 108]} w={160}>
            无主之地
        </text>
        <Badge right={-6} top={-2} />
    </com>
);
