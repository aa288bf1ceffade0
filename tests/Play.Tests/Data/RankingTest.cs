using Game.Features.Rankings;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using LocalServer.Campaign;
using QvMetaTable.Defines;

namespace Play.Tests.Data;

/// <summary>The ranking board with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class RankingTest : IDisposable
{
    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void All_boards_are_led_by_somebody_and_what_others_reached_first_pays_once()
    {
        _game.Arrange(static player => player.State<CampaignState>().ClearedStageId = 2000012);
        _game.Arrive();
        var popups = _game.OpenStage();
        var rankings = ContentBase.OfScene<RankingContent>();
        _ = rankings.OnStartContentAsync();
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is RankingPage { IsOpened: true });
        Assert.Equal([RankingCategory.RankingCampaign, RankingCategory.RankingHeroGrowth, RankingCategory.RankingLeagueWar], rankings.Boards.Select(static board => board.Category));
        Assert.All(rankings.Boards, static board => Assert.Equal(SignedInGame.Data.User.UserId, board.Mine.UserId));
        Assert.Equal(2000012, rankings.Boards[0].Mine.DescriptionValue);

        RankingContent.OpenRewardPopup(rankings.Boards[0]);
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is RankingRewardPage { IsOpened: true });
        var rewards = ContentBase.OfScene<RankingRewardContent>();
        var open = rewards.Goals.FindAll(static goal => goal.Cleard);
        Assert.NotEmpty(open);
        long dia = SignedInGame.Data.Inventory.Dia;
        rewards.GetReward(open[0]);
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        long after = SignedInGame.Data.Inventory.Dia;
        Assert.True(after > dia && open[0].HasRecieved);
        rewards.GetReward(open[0]);
        if (rewards.Goals.Find(static goal => !goal.Cleard) is { } ahead) rewards.GetReward(ahead);
        for (int i = 0; i < 30; i++) QvEngine.FrameLoop.Step();
        Assert.Equal(after, SignedInGame.Data.Inventory.Dia);
    }
}
