using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The boxes from which the player chooses.</summary>
public sealed class ConsumableSelectRepository : BoxRepository<ConsumableSelectData>
{
    public override string TableFileName => "consumable_select_data";

    /// <summary>How many things the player may take from a box.</summary>
    public int GetSelectNum(int id) => Get(id)[0].SelectNum;

    protected override string? FindFault(IReadOnlyList<ConsumableSelectData> box) =>
        box.All(entry => entry.SelectNum <= 0) ? "select num이 모두 0입니다." : null;
}
