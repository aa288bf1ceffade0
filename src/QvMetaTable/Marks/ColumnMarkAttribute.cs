namespace QvMetaTable.Marks;

/// <summary>
/// Says what the cells of a column name. Every text column has a mark, and every number that is called an id; the content's tests look for all
/// that marked cells name.
/// </summary>
/// <param name="patterns">The names that the game makes of a cell, which stands for "{0}". Without any, the cell is the name.</param>
[AttributeUsage(AttributeTargets.Property)]
public abstract class ColumnMarkAttribute(params string[] patterns) : Attribute
{
    public IEnumerable<string> NamesOf(string cell) =>
        patterns.Length == 0 ? [cell] : patterns.Select(pattern => pattern.Replace("{0}", cell, StringComparison.Ordinal));
}
