using QvMetaTable.Marks;

namespace ContentBuilder.Names;

/// <summary>A place in the tables that names something.</summary>
/// <param name="Table">The table's file name.</param>
/// <param name="Row">The row's id.</param>
/// <param name="Column">As in the file's first line.</param>
/// <param name="Mark">What kind of thing is named.</param>
/// <param name="Name">As the game asks for it.</param>
internal sealed record Mention(string Table, string Row, string Column, ColumnMarkAttribute Mark, string Name)
{
    public string Kind => Mark.GetType().Name.Replace(nameof(Attribute), "", StringComparison.Ordinal);

    /// <summary>What would have to be made for it.</summary>
    public string Wanted => Mark switch
    {
        RowKeyAttribute key => $"row '{Name}' in {string.Join(" or ", key.Tables)}",
        StringKeyAttribute => $"text '{Name}' in string_data",
        ScriptKeyAttribute => $"text '{Name}' in script_data",
        _ => $"{Kind} '{Name}'",
    };

    public string Place => $"{Table}, row {Row}, column {Column}";
}
