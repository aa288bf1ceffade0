using Game.Features.FleaMarkets;
using Game.Features.FleaMarkets.Lane;
using QvApiModels.FleaMarket;
using static Game.Features.FleaMarkets.Lane.FleaMarketSaleState;

namespace Game.Tests.FleaMarkets;

public class SaleStateTests
{
    private const long Start = 1_000_000_000_000;

    /// <summary>A stall that is open for an hour.</summary>
    private static readonly AutoCollection Sale = new() { StartedAt = Start, CompletedAt = Start + 3_600_000 };

    [Theory]
    [InlineData(3, WaitCustomer, 5)]
    [InlineData(8, Under_1m, 52)]
    [InlineData(600, Under_30p, 480)]
    [InlineData(1080, Under_50p, 720)]
    [InlineData(1800, Under_70p, 720)]
    [InlineData(3570, Under_100p, 30)]
    [InlineData(3600, Closed, 0)]
    public void The_crates_grow_with_the_time(int seconds, FleaMarketSaleState state, float next)
    {
        long now = Start + (seconds * 1000L);
        Assert.Equal(state, Sale.GetState(now));
        Assert.Equal(next, Sale.GetSecondsForStateFinishTime(state, now), 0.01);
    }

    /// <summary>Otherwise the scene would stand still for good.</summary>
    [Fact]
    public void A_state_that_ended_between_two_looks_at_the_clock_is_looked_at_again_at_once() =>
        Assert.Equal(0, Sale.GetSecondsForStateFinishTime(Under_30p, Start + 1_080_001));

    [Theory]
    [InlineData(3545, "59:05")]
    [InlineData(3723, "1:02:03")]
    [InlineData(90000, "25:00:00")]
    public void Whole_hours_are_not_wrapped_into_days(int seconds, string text) => Assert.Equal(text, FleaMarketAdView.Write(TimeSpan.FromSeconds(seconds)));
}
