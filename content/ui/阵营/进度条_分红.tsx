// How much merit the next share takes.
export default (
    <bar w={330} h={30} bg="track" value={60}>
        <image name="bar" src="ui://公用皮肤/fill-gold" left={4} right={4} top={4} bottom={4} />
        <text name="text" size={24} outline align="center" left={8} right={8} top={3}>
            5000/50000
        </text>
    </bar>
);
