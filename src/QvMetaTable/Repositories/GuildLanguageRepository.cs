/*
 * Ties the rows of guild_language_data to the base repository with their Id as key, and adds no
 * queries.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The languages of guilds.</summary>
public sealed class GuildLanguageRepository : QvDictRepository<GuildLanguageData, int>
{
    public override string TableFileName => "guild_language_data";

    protected override int KeySelector(GuildLanguageData row) => row.Id;
}
