using QvMetaTable.Tables;

namespace Game.Data;

/// <content>A place for the boosts of a helper.</content>
public sealed partial class HelperDataManager
{
    public sealed class Boost(BoostData? metaData, int count, int maxCount)
    {
        /// <summary>A copy that the battle can use up.</summary>
        public Boost(Boost source)
            : this(source.MetaData, source.Count, source.MaxCount)
        {
        }

        public BoostData? MetaData => metaData;

        public int MaxCount => maxCount;

        public int Count { get; private set; } = Math.Min(count, maxCount);

        public bool IsMaxCount => Count >= MaxCount;

        public bool IsEmpty => Count < 1;

        public string GetCountString() => $"{Count}/{MaxCount}";

        public void Use(int used) => Count -= used;

        /// <summary>Takes over what the server says is left.</summary>
        public void UpdateLeftCount(int leftCount) => Count = leftCount;
    }
}
