using QvApiModels.Common;

namespace Game.Ui.Rows.Rewards;

/// <summary>A flag behind a player's picture.</summary>
public sealed class RewardUserFlagListItem : UserMarkListItem
{
    public sealed class ItemData(int index, int itemId, TransactionItemType reasonType = TransactionItemType.None, int reasonId = 0)
        : MarkData(RewardListItem.RewardType.UserFlag, index, itemId, reasonType, reasonId);
}
