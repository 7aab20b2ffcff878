// One of the four to choose from.
export default (
    <com w={345} h={330} bg="inset">
        <image src="ui://公用皮肤/glow" left={10} right={10} top={10} bottom={30} alpha={0.5} />
        <use of="ui://公用0组件/组件_英雄立绘" name="img_hero" left={6} right={6} top={6} bottom={6} />
        <row bg="title-dark" left={6} right={6} bottom={6} h={52} justify="center" align="center">
            <text name="title" size={24} color="gold" outline>
                晏归
            </text>
        </row>
    </com>
);
