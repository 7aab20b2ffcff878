// How far the next level is; what it says stands beside it.
export default (
    <bar w={360} h={26} bg="track" value={60}>
        <image name="bar" src="ui://公用皮肤/fill-gold" left={4} right={4} top={4} bottom={4} />
    </bar>
);
