// One of the best who may step out, in his own light, and what only he brings. He is as tall as there is room.
export default (
    <com w={236} h={470} bg="panel">
        <image src="ui://公用皮肤/glow" left={-57} right={-57} top={0} bottom={120} alpha={0.7} />
        <loader name="hero" fit="cover" left={3} right={3} top={10} bottom={116} touchable={false} />
        <image src="ui://公用皮肤/fade-bottom" left={3} right={3} bottom={116} h={82} />
        <text name="text_name" size={32} outline align="center" left={6} right={6} bottom={118} />
        <text name="text_talent" size={24} color="dim" align="center" wrap left={10} right={10} bottom={6} h={104} />
    </com>
);
