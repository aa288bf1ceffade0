using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>What the names of players and guilds must not contain.</summary>
public sealed class BanNameCustomRepository(BanNameRepository repository) : BannedTextCustomRepository<BanNameData>(repository)
{
    public bool IsBanName(string checkString) => Tree.Contains(checkString);
}
