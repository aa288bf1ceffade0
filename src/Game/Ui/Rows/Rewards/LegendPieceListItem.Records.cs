using QvApiModels.Common;

namespace Game.Ui.Rows.Rewards;

/// <content>A legend piece as a reward.</content>
public partial class LegendPieceListItem
{
    public sealed class ItemData(int index, int itemId, int amount, TransactionItemType reasonType = TransactionItemType.None, int reasonId = 0)
        : ItemListItem.ItemListItemData(index, RewardListItem.RewardType.LegendPiece, itemId, amount, reasonType, reasonId)
    {
        /// <summary>The hero whose piece this is.</summary>
        public int HeroId { get; } = MetaTableManager.UnitRepository.GetByLegendPieceId(itemId)?.Id ?? 0;
    }
}
