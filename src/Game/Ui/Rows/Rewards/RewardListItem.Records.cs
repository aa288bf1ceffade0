using Game.Services.Texts;
using QvApiModels.Common;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Rewards;

/// <content>What a reward is, whatever draws it.</content>
public partial class RewardListItem
{
    /// <summary>The kind of a reward, which decides what it looks like.</summary>
    public enum RewardType
    {
        Currency = 0,
        Item = 1,
        Hero = 2,
        SoulStone = 3,
        QuestPoint = 4,
        HelperPortrait = 5,
        HelperBattleBoost = 6,
        HeroCostume = 7,
        UserFlag = 8,
        UserTitle = 9,
        UserFrame = 10,
        LegendPiece = 11,
    }

    /// <summary>One reward.</summary>
    public partial class RewardListItemData : ListItemData
    {
        public RewardListItemData() { }

        /// <param name="reasonType">What the reward was converted from; only things one can own count.</param>
        protected RewardListItemData(
            int index, RewardType rewardType, int metaId, int amount, ItemData? item, TransactionItemType reasonType = TransactionItemType.None, int reasonId = 0)
        {
            (Index, RewardType, MetaId, Amount, ItemData) = (index, rewardType, metaId, amount, item);
            if (reasonType >= TransactionItemType.Item) ReasonItemData = new ReasonItemData(reasonType, reasonId);
        }

        public RewardType RewardType { get; set; }

        /// <summary>The row in the table of its kind: of a currency, an item, a hero, a costume or a helper.</summary>
        public int MetaId { get; set; }

        /// <summary>0 for what is there only once.</summary>
        public int Amount { get; set; }

        /// <summary>The item that stands for the reward; currencies and costumes have one too.</summary>
        public ItemData? ItemData { get; set; }

        /// <summary>It was shown already how this came from something else, so a row shows the reward at once.</summary>
        public bool ReasonItemFx { get; set; }

        public ReasonItemData? ReasonItemData { get; set; }

        /// <summary>It is not the player's yet, and may be bought or chosen: who looks at it is told what it would become.</summary>
        public bool IsOffered { get; set; }

        public virtual string GetName() => LocalText.GetString(ItemData?.StrName);

        public virtual string GetDesc() => LocalText.GetString(ItemData?.StrDesc);

        public virtual string GetIconResource() => ItemData?.IconResource ?? "";
    }

    /// <summary>What the server made a reward from, because the player had it already.</summary>
    public sealed class ReasonItemData : ListItemData
    {
        public ReasonItemData(TransactionItemType type, int metaId)
        {
            MetaId = metaId;
            Type = type switch
            {
                TransactionItemType.Item => KindOf(MetaTableManager.ItemRepository.Get(metaId)?.Category),
                TransactionItemType.Hero => RewardType.Hero,
                TransactionItemType.HeroCostume => RewardType.HeroCostume,
                TransactionItemType.Helper => RewardType.HelperPortrait,
                _ => RewardType.Currency,
            };
        }

        public RewardType Type { get; }

        public int MetaId { get; }

        private static RewardType KindOf(ItemCategory? category) => category switch
        {
            ItemCategory.SoulStone => RewardType.SoulStone,
            ItemCategory.UserFlag => RewardType.UserFlag,
            ItemCategory.UserTitle => RewardType.UserTitle,
            ItemCategory.UserFrame => RewardType.UserFrame,
            ItemCategory.LegendPiece => RewardType.LegendPiece,
            _ => RewardType.Currency,
        };
    }
}
