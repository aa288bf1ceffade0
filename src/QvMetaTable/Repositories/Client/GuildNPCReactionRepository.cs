using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories.Client;

/// <summary>What the NPCs of the guild attendance do when touched.</summary>
public sealed class GuildNPCReactionRepository : QvDictRepository<GuildNPCReactionData, int>
{
    private ILookup<string?, GuildNPCReactionData> _reactionsOfNpc = Array.Empty<GuildNPCReactionData>().ToLookup(row => row.GuildNpc);

    public override string TableFileName => "guild_npc_reaction_data";

    public bool Has(string npcName) => _reactionsOfNpc.Contains(npcName);

    /// <summary>All that an NPC can do. An NPC who can do nothing is a fault of the table.</summary>
    public IEnumerable<GuildNPCReactionData> Get(string npcName) =>
        Has(npcName)
            ? _reactionsOfNpc[npcName]
            : throw new KeyNotFoundException($"{TableFileName} has no reaction of '{npcName}'.");

    protected override int KeySelector(GuildNPCReactionData row) => row.Id;

    protected override void Postprocess(IReadOnlyList<GuildNPCReactionData> loaded)
    {
        base.Postprocess(loaded);
        _reactionsOfNpc = GetValues().ToLookup(row => row.GuildNpc);
    }
}
