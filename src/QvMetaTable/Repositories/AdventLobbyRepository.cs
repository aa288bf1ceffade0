using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The advent seasons.</summary>
public sealed class AdventLobbyRepository : QvDictRepository<AdventLobbyData, int>
{
    public override string TableFileName => "advent_lobby_data";

    protected override int KeySelector(AdventLobbyData row) => row.Id;
}
