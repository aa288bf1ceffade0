using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The boxes whose contents are given or drawn.</summary>
public sealed class ConsumableBoxRepository : QvRepository<ConsumableBoxData>
{
    public override string TableFileName => "consumable_box_data";
}
