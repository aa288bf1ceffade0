using Game.Features.Notices;
using Game.Ui;
using LocalServer.Campaign;
using QvApiModels.Notice;
using static Game.Ui.Rows.Notices.NoticeMainBannerListItem;

namespace Play.Tests.Data;

/// <summary>The notice board as it hangs for one player, with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class NoticeBoardTest : IDisposable
{
    private const int OpensTavern = 2000003;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_calls_to_open_doors_only_and_by_itself_when_one_has_opened()
    {
        _game.Arrive();
        _game.OpenStage();
        var reading = ContentBase.OfScene<NoticeContent>().GetAll(false, 0);
        _game.Until(() => reading.IsCompleted);
        Assert.DoesNotContain("SummonLobby", Doors());
        Assert.Equal((true, false), (NoticeContent.TakeNews(), NoticeContent.TakeNews()));

        _game.Arrange(static player => player.State<CampaignState>().ClearedStageId = OpensTavern);
        _game.Ask(SignedInGame.Data.ContentUnlock.RequestContentsInfoAsync);
        Assert.Contains("SummonLobby", Doors());
        Assert.Equal((true, false), (NoticeContent.TakeNews(), NoticeContent.TakeNews()));

        static IEnumerable<string> Doors() => NoticeContent.GetOpenBanners<NoticeMainBannerListItemData>(BannerType.Main).Select(static banner => banner.ShortCut);
    }
}
