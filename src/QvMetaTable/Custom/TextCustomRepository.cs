using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using QvMetaTable.Utils;

namespace QvMetaTable.Custom;

/// <summary>The texts of a table in the player's language, ready to be shown.</summary>
public sealed class TextCustomRepository<T>(QvDictRepository<T, string> texts) where T : TextData, new()
{
    /// <summary>The player's language.</summary>
    public LocalizeType LocalizeType { get; set; } = LocalizeType.KOR;

    /// <summary>A text, or its id when there is none.</summary>
    public string GetString(string tableId) => GetString(tableId, LocalizeType);

    public string GetString(string tableId, LocalizeType type) => texts.Get(tableId) is { } row
        ? row.GetText(type).Replace("\"\"", "\"", StringComparison.Ordinal)
        : tableId;
}
