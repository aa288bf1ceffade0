namespace QvMetaTable.Defines;

/// <summary>Whether an entry means a hero or a helper.</summary>
public enum ReferenceType
{
    Hero = 0,
    Helper = 1,
}
