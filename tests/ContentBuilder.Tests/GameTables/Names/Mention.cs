using QvMetaTable.Marks;

namespace ContentBuilder.Tests.GameTables.Names;

/// <summary>A place in the tables that names something.</summary>
/// <param name="Table">The table's file name.</param>
/// <param name="Row">The row's id.</param>
/// <param name="Column">As in the file's first line.</param>
/// <param name="Mark">What kind of thing is named.</param>
/// <param name="Name">As the game asks for it.</param>
internal sealed record Mention(string Table, string Row, string Column, ColumnMarkAttribute Mark, string Name)
{
    public string Kind => Mark.GetType().Name.Replace(nameof(Attribute), "", StringComparison.Ordinal);

    public string Place => $"{Table}, row {Row}, column {Column}";
}
