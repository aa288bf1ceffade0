namespace QvMetaTable;

/// <summary>All tables that the game and its server share.</summary>
public sealed class MetaTableService
{
}
