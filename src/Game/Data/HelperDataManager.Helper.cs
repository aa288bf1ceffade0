using QvCore.Puzzle.Common;
using QvMetaTable.Tables;

namespace Game.Data;

/// <content>One helper with what he carries.</content>
public sealed partial class HelperDataManager
{
    public sealed partial class Helper(int helperId)
    {
        public int HelperId => helperId;

        /// <summary>Null for a helper whom the tables do not know yet.</summary>
        public HelperData? MetaData { get; private set; }

        /// <summary>What he carries, by slot: as the server has said it, or as it was taken from the bag.</summary>
        public List<int> SupplyCounts { get; private set; } = [];

        /// <summary>By slot.</summary>
        public Boost[] Boosts { get; private set; } = [];

        /// <summary>The blocks that he puts on the board.</summary>
        public BonusBlockData? BonusBlock { get; private set; }

        /// <exception cref="ArgumentException">The puzzle has no such block.</exception>
        public (BlockType Type, BlockTypeExt Ext) GetBonusBlockProperty() =>
            (Enum.Parse<BlockType>(BonusBlock?.BlockType ?? ""), Enum.Parse<BlockTypeExt>(BonusBlock?.BlockTypeExt ?? ""));

        /// <param name="supplyCounts">By slot. Without them he takes what is in the bag.</param>
        internal void Update(List<int>? supplyCounts)
        {
            MetaData = Tables.HelperRepository.Get(helperId);
            if (MetaData == null) return;
            Boosts = [.. MetaData.Boosts.Select((slot, i) => Load(slot, supplyCounts == null ? null : supplyCounts.ElementAtOrDefault(i)))];
            SupplyCounts = supplyCounts ?? [.. Boosts.Select(static boost => boost.Count)];
            BonusBlock = Tables.BonusBlockRepository.Get(MetaData.BonusBlockId);
        }

        private static Boost Load(HelperData.Boost slot, int? count)
        {
            var row = Tables.BoostRepository.Get(slot.Id);
            long held = count ?? (row == null ? 0 : Managers.Inventory.GetItemAmount(row.ItemId));
            return new Boost(row, (int)Math.Min(held, slot.Capacity), slot.Capacity);
        }
    }
}
