using Game.Features.Players;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using LocalServer.Inventory;
using QvApiModels.Inventory.Private;

namespace Play.Tests.Data;

/// <summary>The player's own profile with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class ProfileTest : IDisposable
{
    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_portrait_that_was_won_can_be_worn_and_the_profile_shows_it()
    {
        _game.Arrive();
        _game.OpenStage();
        var profile = ContentBase.OfScene<UserSetupContent>();
        _ = profile.OnStartContentAsync();
        _game.Until(() => GameService.Instance.PageManager.CurrentPage is UserSetupPage { IsOpened: true } && profile.QuestListItemDatas.Count > 0);

        UserSetupContent.OnMarkInfo();
        var marks = ContentBase.OfScene<UserMarkInfoContent>();
        Assert.Single(marks[UserMarkKind.Thumbnail], static mark => mark.IsEquip);
        var other = marks[UserMarkKind.Thumbnail].First(static mark => mark is { IsAcquired: true, IsEquip: false });
        marks.OnReqChange(UserMarkKind.Thumbnail, other.MetaId);
        _game.Until(() => marks[UserMarkKind.Thumbnail].Single(static mark => mark.IsEquip).MetaId == other.MetaId);

        Assert.Equal(other.MetaId, SignedInGame.Data.User.Profile!.Insignia!.ThumbnailMetaId);
        var pages = GameService.Instance.PageManager;
        pages.CurrentPage!.Close();
        Assert.IsType<UserSetupPage>(pages.CurrentPage);

        // Somebody who was won where a goal had led can be worn on the way back.
        const int Newcomer = 1006;
        profile.IsShortCut = true;
        pages.OpenPage(PageId.Shop);
        _game.Arrange(static player => player.Grant(TransactionReason.Test, Goods.Hero(Newcomer)));
        pages.CurrentPage!.Close();
        _game.Until(static () => SignedInGame.Data.User.Profile!.Insignia!.UnlockedThumbnailMetaIds!.Contains(Newcomer));
    }
}
