using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables.Client;
using QvMetaTable.Utils;

namespace QvMetaTable.Repositories.Client;

/// <summary>The texts that the game needs before the tables have arrived, and the player's language.</summary>
public sealed class SystemStringRepository : QvDictRepository<SystemStringData, string>
{
    public LocalizeType LocalizeType { get; set; }

    public override string TableFileName => "system_string_data";

    /// <summary>The text in the player's language, or the id itself when there is none.</summary>
    public string GetString(string tableId) => GetString(tableId, LocalizeType);

    public string GetString(string tableId, LocalizeType type) => Get(tableId) is { } row ? row.GetText(type) : tableId;

    protected override string KeySelector(SystemStringData row) => row.Id;
}
