import { cardWidth } from './_way';

// Somebody whom a draw may bring, as tall as there is room.
export default (
    <com w={cardWidth} h={290} pages={{ c_type: ['1', '2', '3'] }}>
        <loader name="icon_quality" src="ui://公用皮肤/card-red" fit="stretch" left={0} right={0} top={0} bottom={0} />
        <loader name="icon" fit="cover" left={4} right={4} top={8} bottom={28} />
        <image src="ui://公用皮肤/fade-bottom" left={4} right={4} bottom={28} h={60} />
        <image
            src="ui://图标_职业/参谋"
            w={34}
            h={34}
            right={6}
            top={6}
            on={[
                ['c_type=2', { src: 'ui://图标_职业/军事' }],
                ['c_type=3', { src: 'ui://图标_职业/全能' }],
            ]}
        />
        <box bg="paper" left={8} right={8} bottom={6} h={36}>
            <text name="text_name" size={24} color="dark" align="center" left={6} right={6} top={2}>
                骆青
            </text>
        </box>
    </com>
);
