/*
 * Pins down that a linear curve clamps outside 0 to 1, and how colour texts are parsed.
 */
namespace QvValues.Tests;

public class CurveTests
{
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0.25f, 0.25f)]
    [InlineData(0.5f, 0.5f)]
    [InlineData(3, 1)]
    public void Linear_curve_is_even_and_holds_its_ends(float time, float value) =>
        Assert.Equal(value, Curve.Linear().Evaluate(time), 5);

    [Fact]
    public void Colours_are_read_with_and_without_opacity()
    {
        Assert.Equal(new Color(1, 0, 0), Color.Parse("#FF0000"));
        // With eight digits the opacity comes first, so 00 is A.
        Assert.Equal(0, Color.Parse("#00FF0000").A);
        Assert.False(Color.TryParse("red", out _));
    }
}
