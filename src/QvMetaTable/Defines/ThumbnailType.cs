namespace QvMetaTable.Defines;

/// <summary>Whose face a profile picture shows.</summary>
public enum ThumbnailType
{
    Hero = 0,
    Helper = 1,
    Costume = 2,
}
