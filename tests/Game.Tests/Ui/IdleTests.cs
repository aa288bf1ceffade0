using System.Numerics;
using Game.Shell;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Game.Tests.Ui;

public sealed class IdleTests : InterfaceTest
{
    private const int Minute = 3600;

    [Fact]
    public void Who_reads_with_the_wheel_or_writes_is_there_and_who_does_nothing_for_three_minutes_is_not()
    {
        var sleep = Game.EchoScreenManager;
        sleep.Initialize(LayoutLibrary.Load("BuiltIn/UI/GameView").Create<GameView>());
        sleep.SetCheck(true);
        for (int minute = 0; minute < 8; minute++)
        {
            // Where letters are put together, the keys for them reach nobody else.
            if (minute < 4) InputFeed.Wheel(Vector2.Zero, -1);
            else InputFeed.Composition("하", 1);
            Step(Minute);
        }

        Assert.True(sleep.IsHide);
        Step((2 * Minute) + 60);
        Assert.False(sleep.IsHide);
        Finger.Press(Key.Back);
        Step(60);
        Assert.True(sleep.IsHide);                                                              // however short the press
        sleep.Clear();
    }
}
