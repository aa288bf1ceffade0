using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvEngine.Widgets;

namespace Play.Tests.Data;

/// <summary>Boxes are opened by the server, so their popup is tried with one.</summary>
[Collection(nameof(SignedInGame))]
public sealed class BoxPopupTest : IDisposable
{
    private const int BronzeChest = 9200501, Chests = 6;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void All_boxes_of_a_slot_are_opened_at_once_and_what_was_in_them_is_shown()
    {
        _game.Give(BronzeChest, Chests);
        _game.Arrive();
        var popups = _game.OpenStage();
        var inventory = SignedInGame.Data.Inventory;
        var slot = inventory.GetInventoryItemByMetaId(BronzeChest)!;
        (long owned, long gold) = (slot.Count, inventory.Gold);
        int confirmed = 0;
        popups.OpenConsumableBoxPopup(slot.Id, UIUtils.GetRewardData(TransactionItemType.Item, BronzeChest, (int)owned, 0)!, () => confirmed++);

        var buttons = new List<Button>();
        popups.GetTopPopup()!.GameObject.GetAllInChildren(buttons);
        _game.Tap(buttons.Single(static button => button.AnswersEnter));
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));

        Assert.False(popups.IsOpenPopup(PopupId.CommonConsumableBox));
        Assert.Equal((1, 0), (confirmed, inventory.GetItemAmount(BronzeChest)));
        Assert.True(inventory.Gold > gold);
    }
}
