namespace QvMetaTable.Defines;

/// <summary>The looks in which a hero can appear.</summary>
public enum CostumeType
{
    Normal = 0,
    Awaken = 1,
    Costume_01 = 2,
    Costume_02 = 3,
    Costume_03 = 4,
    Costume_04 = 5,
    Costume_05 = 6,
}
