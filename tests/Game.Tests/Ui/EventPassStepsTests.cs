using Game.Features.Events;
using QvMetaTable.Tables;

namespace Game.Tests.Ui;

public class EventPassStepsTests
{
    /// <summary>The second step is wider than the first, and the third as wide again.</summary>
    private static readonly EventPassSteps Steps = new([Step(1, 100, 100), Step(2, 300, 200), Step(3, 400, 100)]);

    [Theory]
    [InlineData(0, "0: 0 to 0 of 100")]
    [InlineData(99, "0: 99 to 99 of 100")]
    [InlineData(150, "1: 50 to 50 of 200")]
    [InlineData(300, "2: 0 to 0 of 100")]
    [InlineData(400, "3: 100 to 100 of 100")]
    [InlineData(999, "3: 100 to 100 of 100")]
    public void The_bar_shows_what_is_there_of_the_next_step(int points, string bar) => Assert.Equal(bar, Describe([Steps.At(points)]));

    [Theory]
    [InlineData(150, 180, "1: 50 to 80 of 200")]
    [InlineData(150, 320, "1: 50 to 200 of 200, 2: 0 to 20 of 100")]
    [InlineData(50, 999, "0: 50 to 100 of 100, 1: 0 to 200 of 200, 2: 0 to 100 of 100, 3: 100 to 100 of 100")]
    [InlineData(400, 500, "")]
    public void Each_step_on_the_way_fills_its_bar_to_the_end(int from, int to, string way) => Assert.Equal(way, Describe(Steps.Climb(from, to)));

    private static EventSeasonPassRewardData Step(int number, int goal, int width) => new() { PointLv = number, LvUpGoalPoint = goal, NextLvUnlockPoint = width };

    private static string Describe(List<Game.Ui.Widgets.PassGauge.Stretch> way) =>
        string.Join(", ", way.Select(static bar => $"{bar.Step}: {bar.From} to {bar.To} of {bar.Max}"));
}
