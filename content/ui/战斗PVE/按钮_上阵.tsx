export default <button w={138} h={132} bg="inset" sound="dianji1" />;
