using QvApiModels.Common;

namespace Game.Ui.Rows.Rewards;

/// <summary>A frame around a player's picture.</summary>
public sealed class RewardUserFrameListItem : UserMarkListItem
{
    public sealed class ItemData(int index, int itemId, TransactionItemType reasonType = TransactionItemType.None, int reasonId = 0)
        : MarkData(RewardListItem.RewardType.UserFrame, index, itemId, reasonType, reasonId);
}
