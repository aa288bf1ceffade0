using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Tests.Layouts;

namespace QvEngine.Tests.Drawing;

public sealed class TextFitTests : LayoutTest
{
    [Theory]
    [InlineData("<Text text='fits' size='200 40' />", "")]
    [InlineData("<Group><Text text='one' size='200 40' /><Text text='other' size='200 40' pos='10 5' /></Group>", "lies over")]
    [InlineData("<Text text='much too long for so little room' size='120 40' wraps='false' overflow='ellipsis' />", "is cut off")]
    [InlineData("<Text text='half outside' size='200 40' pos='340 0' />", "touches the edge of the screen")]
    [InlineData("<Image sprite='white' size='90 40'><Text text='wider than its sign' stretch='both' wraps='false' /></Image>", "touches the edge of Image")]
    [InlineData("<Group><Text text='W' fontSize='100' size='120' rotation='45' /><Text text='i' size='20 40' pos='40 0' /></Group>", "lies over")]
    [InlineData("<Group><Text text='below' size='200 40' /><Image sprite='white' stretch='both' /></Group>", "")]
    [InlineData("<Group size='200 40' also='Mask'><Text text='scrolled half out of sight' size='200 40' pos='0 25' /></Group>", "")]
    public void Every_kind_of_fault_is_found_and_no_other(string xml, string fault)
    {
        Write(("Page", xml));
        LayoutLibrary.Load("Page").Create();
        FrameLoop.Step();
        var faults = TextFit.FindFaults();
        if (fault.Length == 0) Assert.Empty(faults);
        else Assert.Contains(fault, Assert.Single(faults), StringComparison.Ordinal);
    }

    [Fact]
    public void A_line_that_does_not_wrap_is_as_high_as_one_line()
    {
        Write(("Page", "<Column size='120 400'><Text text='much too long for so little room' width='120' wraps='false' fit='height' /><Text text='short' width='120' fit='height' /></Column>"));
        var page = LayoutLibrary.Load("Page").Create();
        FrameLoop.Step();
        Assert.Equal(page.Child(1).Transform.Height, page.Child(0).Transform.Height);
    }
}
