using Game.Features.Postbox;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using LocalServer.Postbox;
using QvApiModels.Postbox.Private;
using QvEngine.Widgets;

namespace Play.Tests.Data;

/// <summary>The postbox with a real server behind it, which has sent a newcomer a letter of welcome.</summary>
[Collection(nameof(SignedInGame))]
public sealed class PostboxTest : IDisposable
{
    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_letter_is_read_emptied_once_and_thrown_away()
    {
        _game.Arrive();
        var popups = _game.OpenStage();
        var postbox = ContentBase.OfScene<InboxContent>();
        _ = postbox.OnStartContentAsync();
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is InboxPage { IsOpened: true });
        var letter = Assert.Single(postbox.Letters);
        Assert.True(letter is { IsRead: false, CanReceive: true });

        postbox.OnSelectRead(letter);
        _game.Until(() => popups.IsOpenPopup(PopupId.InboxReward));
        Assert.True(postbox.Letters[0].IsRead);
        TapKey(popups);
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        Assert.False(popups.IsOpenPopup(PopupId.InboxReward));
        Assert.All(letter.Rewards, static reward => Assert.True(SignedInGame.Data.Inventory.GetAmount(
            reward.RewardType == Game.Ui.Rows.Rewards.RewardListItem.RewardType.Currency ? QvMetaTable.Defines.RewardType.Currency : QvMetaTable.Defines.RewardType.Item,
            reward.MetaId) >= reward.Amount));
        popups.GetTopPopup()!.Close();

        postbox.OnClearAll();
        _game.Tap("_btnConfirm");
        _game.Until(() => postbox.Letters.Count == 0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_letter_that_runs_out_in_sight_goes_when_it_is_to_be_emptied(bool isAmongAll)
    {
        _game.Arrive();
        var popups = _game.OpenStage();
        var postbox = ContentBase.OfScene<InboxContent>();
        _ = postbox.OnStartContentAsync();
        _game.Until(() => postbox.CanReceiveCount == 1);
        _game.Arrange(static player => player.State<MailState>().Letters[0].ExpiresAt = 1);

        if (isAmongAll) postbox.OnReceiveManyAsync();
        else postbox.OnSelectReceive(postbox.Letters[0].PostId);
        _game.Until(() => postbox.Letters.Count == 0 && popups.IsOpenPopup(PopupId.CommonMessageConfirm) != isAmongAll);
    }

    [Theory]
    [InlineData("Hello.", "Hello.", "Ada")]
    [InlineData("""{"templateId":0,"message":"Hello."}""", "Hello.", "")]
    [InlineData("""{"templateId":77777,"message":"Hello."}""", "Hello.", "Ada")]
    [InlineData("{Hello.}", "{Hello.}", "Ada")]
    [InlineData(null, "", "Ada")]
    public void What_is_no_template_is_a_plain_text(string? text, string message, string sender) =>
        Assert.Equal(("", message, sender), InboxLetter.ParseMessage(new PostboxItem { Message = text, Sender = "Ada" }));

    private void TapKey(PopupManager popups)
    {
        var buttons = new List<Button>();
        popups.GetTopPopup()!.GameObject.GetAllInChildren(buttons);
        _game.Tap(buttons.Single(static button => button.AnswersEnter));
    }
}
