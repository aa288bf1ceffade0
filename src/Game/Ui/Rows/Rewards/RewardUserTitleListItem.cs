using QvApiModels.Common;

namespace Game.Ui.Rows.Rewards;

/// <summary>A title below a player's name.</summary>
public sealed class RewardUserTitleListItem : UserMarkListItem
{
    public sealed class ItemData(int index, int itemId, TransactionItemType reasonType = TransactionItemType.None, int reasonId = 0)
        : MarkData(RewardListItem.RewardType.UserTitle, index, itemId, reasonType, reasonId);
}
