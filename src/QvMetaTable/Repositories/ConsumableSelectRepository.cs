using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The boxes from which players pick.</summary>
public sealed class ConsumableSelectRepository : QvRepository<ConsumableSelectData>
{
    public override string TableFileName => "consumable_select_data";
}
