// One of the best who may step out, in his own light, and what only he brings.
export default (
    <com w={236} h={470} bg="panel">
        <image src="ui://公用皮肤/glow" at={[-57, 0]} w={350} h={350} alpha={0.7} />
        <use of="ui://公用0组件/组件_英雄立绘" name="hero" at={[0, 6]} w={236} h={346} touchable={false} />
        <image src="ui://公用皮肤/fade-bottom" left={2} right={2} at={[2, 272]} h={82} />
        <text name="text_name" size={32} outline align="center" left={6} right={6} top={308} />
        <text name="text_talent" size={24} color="dim" align="center" wrap left={10} right={10} top={360} h={100} />
    </com>
);
