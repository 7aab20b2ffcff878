/** How far the secretary has recovered, with a syringe when there is a dose for her. */
export default (
    <bar w={190} h={76} pages={{ 可救治: ['否', '是'] }} value={30}>
        <box at={[0, 22]} w={190} h={32} bg="track">
            <image name="bar" src="ui://公用皮肤/fill-green" left={4} right={4} top={4} bottom={4} />
        </box>
        <box at={[-30, 2]} w={72} h={72} bg="btn-round" align="center" justify="center">
            <image
                src="icon:heart-plus"
                w={46}
                h={46}
                tint="red"
                on={[['可救治=是', { src: 'icon:syringe', tint: 'green' }]]}
            />
        </box>
        <text size={24} outline at={[50, 27]}>
            救治秘书
        </text>
    </bar>
);
