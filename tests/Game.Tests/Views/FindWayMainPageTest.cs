using QvApiModels.Mission.MiniGame;
using static Game.Features.Events.FindWayMainPage;

namespace Game.Tests.Views;

public sealed class FindWayMainPageTest
{
    [Theory]
    [InlineData(39, 5, false, BottomType.GamePeriod)]
    [InlineData(40, 5, false, BottomType.Restriction)]          // nobody starts a game that would end too late
    [InlineData(99, 5, false, BottomType.Restriction)]
    [InlineData(100, 5, false, BottomType.CanReceiveReward)]
    [InlineData(100, 5, true, BottomType.ReceivedReward)]
    [InlineData(100, 0, false, BottomType.NotInRank)]
    public void The_foot_offers_what_can_be_done_now(long now, long rank, bool isTaken, BottomType expected) =>
        Assert.Equal(expected, GetBottomType(new MiniGameLobbyResponse { RewardAt = 100, RankOrder = rank, RankReward = isTaken }, now, 60));

    [Theory]
    [InlineData(0, 500, "")]
    [InlineData(101, 300, "0.50%")]                             // the share of those behind the first hundred
    [InlineData(101, 101, "100.00%")]
    public void Who_is_behind_the_first_hundred_has_a_share(long order, long total, string text) => Assert.Equal(text, GetStringRank(order, total));
}
