using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The boxes whose contents are given or drawn.</summary>
public sealed class ConsumableBoxRepository : BoxRepository<ConsumableBoxData>
{
    public override string TableFileName => "consumable_box_data";

    /// <summary>How often a box draws.</summary>
    public int GetRandomPickCount(int id) => Get(id)[0].RandomPickCount;

    protected override string? FindFault(IReadOnlyList<ConsumableBoxData> box) =>
        box.Any(entry => entry.Type != ConsumableBoxPickType.Fix) && box.All(entry => entry.RandomPickCount <= 0)
            ? "random pick count가 모두 0입니다."
            : null;
}
