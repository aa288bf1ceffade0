using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>The figures of the stories, the tutorials and the lobby.</summary>
public sealed class NpcSpineViewRepository : QvDictRepository<NpcSpineViewData, int>
{
    public override string TableFileName => "npc_spine_data";

    protected override int KeySelector(NpcSpineViewData row) => row.Id;
}
