namespace QvMetaTable.Defines;

/// <summary>The theme of an advent field.</summary>
public enum AdventFieldType
{
    Undefined = 0,
    Circus = 1,
    Shaman = 2,
    AntiMagic = 3,
    Twilight = 4,
    Arclight = 5,
    Witch = 6,
    Knight = 7,
    Valkyrie = 8,
    Dragon = 9,
    Angel = 10,
    Siren = 11,
}
