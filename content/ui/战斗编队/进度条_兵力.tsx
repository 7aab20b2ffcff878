export default (
    <bar w={320} h={22} bg="track" value={60}>
        <image name="bar" src="ui://公用皮肤/fill-green" left={3} right={3} top={3} bottom={3} />
    </bar>
);
