namespace QvMetaTable.Defines;

/// <summary>The main figure of an advent season.</summary>
public enum AdventType
{
    Witch = 0,
    Knight = 1,
    Valkyrie = 2,
    Dragon = 3,
    Angel = 4,
    Siren = 5,
}
