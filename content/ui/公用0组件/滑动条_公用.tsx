export default (
    <slider w={360} h={48} whole value={40}>
        <box bg="track" left={4} right={4} top={14} bottom={14} />
        <image name="bar" src="ui://公用皮肤/fill-gold" left={8} right={8} top={17} bottom={17} />
        <image name="grip" src="ui://公用皮肤/knob" w={48} h={48} at={[0, 0]} />
    </slider>
);
