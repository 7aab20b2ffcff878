// A hero's soldiers.
export default (
    <bar w={360} h={30} bg="track" value={100}>
        <image name="bar" src="ui://公用皮肤/fill-green" left={3} right={3} top={3} bottom={3} />
        <text name="text_title" size={24} outline align="center" left={0} right={0} top={2}>
            1200/1200
        </text>
    </bar>
);
