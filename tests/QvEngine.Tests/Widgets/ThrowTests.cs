using System.Numerics;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Platform;
using QvEngine.Widgets;

namespace QvEngine.Tests.Widgets;

/// <summary>The same movement of a hand, on computers that draw many pictures or few. The window tells only before each picture what the hand did.</summary>
public class ThrowTests : EngineTest
{
    private const int Tries = 24;
    private const double SecondsBetweenEvents = 1 / 125.0;

    public ThrowTests() => LayoutLibrary.Open($"{Checkout.Root}/content/Layouts");

    [Theory]
    [InlineData(1500, 0.12)]
    [InlineData(800, 0.2)]
    public void A_list_goes_as_far_where_few_pictures_are_drawn(float speed, double seconds)
    {
        float usual = MeanWay(60);
        Assert.InRange(MeanWay(30) / usual, 0.8f, 1.1f);
        Assert.InRange(MeanWay(20) / usual, 0.8f, 1.1f);

        float MeanWay(int pictures) => Enumerable.Range(0, Tries).Average(i =>
        {
            FrameLoop.Reset();
            var list = LayoutLibrary.Read("<Scroll size='600 1000'><Group part='content' height='20000' /></Scroll>").Create<ScrollView>();
            Swipe(new Vector2(0, speed), seconds, pictures, (double)i / Tries);
            return list.Offset.Y;
        });
    }

    [Theory]
    [InlineData(60)]
    [InlineData(30)]
    [InlineData(20)]
    public void A_page_that_is_gently_pushed_comes_back(int pictures)
    {
        for (int i = 0; i < Tries; i++)
        {
            FrameLoop.Reset();
            var pages = LayoutLibrary.Read("<Pager size='300 200'><Group size='280 180' /><Group size='280 180' /></Pager>").Create<Pager>();
            FrameLoop.Step();
            Swipe(new Vector2(-300, 0), 0.25, pictures, (double)i / Tries);
            Assert.Equal(0, pages.Current);
        }
    }

    /// <param name="speed">In units a second.</param>
    /// <param name="seconds">How long the finger is down.</param>
    /// <param name="pictures">A second.</param>
    /// <param name="phase">Which part of a picture's time has passed when the finger comes down.</param>
    private static void Swipe(Vector2 speed, double seconds, int pictures, double phase)
    {
        var pacer = new FramePacer();
        double begin = phase / pictures, told = 0;
        InputFeed.TouchDown(0, Vector2.Zero);
        for (int picture = 1; picture < 3 * pictures; picture++)
        {
            for (; told < seconds && begin + told + SecondsBetweenEvents <= (double)picture / pictures; told += SecondsBetweenEvents)
                InputFeed.TouchMove(0, speed * (float)Math.Min(seconds, told + SecondsBetweenEvents));
            if (told >= seconds) InputFeed.TouchUp(0, speed * (float)seconds);
            for (int updates = pacer.Take(1.0 / pictures); updates > 0; updates--) FrameLoop.Step();
        }
    }
}
